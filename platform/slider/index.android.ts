export { Slider, thumbInset } from "./systemSlider";
