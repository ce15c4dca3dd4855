/** A strip across the page that goes by itself. A newer one takes its place. */
export interface MessageBanner {
  message: string;
  type: "success" | "error" | "warning" | "info";
  /** In milliseconds; 2000 unless given. */
  timeout?: number;
  /** Runs once, when the banner has gone. */
  onAnimationEnd?: () => void;
}

/** A dialog with one button. */
export interface MessageModal {
  title?: string;
  body?: string;
  /** On the button, in place of "OK". */
  customizedText?: string;
}
