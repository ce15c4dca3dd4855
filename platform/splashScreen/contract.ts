/** The app's own ground and sign, which are there from the first moment of a start. */
export interface SplashScreen {
  /** The first page is drawn and takes its place. Further calls do nothing. */
  end(): void;
  isOver(): boolean;
}
