declare module "*.png" {
  const picture: import("react-native").ImageRequireSource;
  export default picture;
}
declare module "*.ttf" {
  const face: number;
  export default face;
}
declare module "*.mp4" {
  const film: number;
  export default film;
}
