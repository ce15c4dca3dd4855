/** The app's background and logo, which show from the first moment of a start. */
export interface SplashScreen {
  /** The first page is rendered and replaces it. Further calls do nothing. */
  end(): void;
}
