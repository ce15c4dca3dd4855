declare module "*.png" {
  const picture: import("react-native").ImageRequireSource;
  export default picture;
}
declare module "*.ttf" {
  const face: number;
  export default face;
}
declare module "*.webm" {
  const film: number;
  export default film;
}
