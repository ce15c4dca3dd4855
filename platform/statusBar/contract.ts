export interface StatusBarProps {
  /** Colour of its signs. */
  content: "dark" | "light";
  hidden?: boolean;
}

/** `statusBarHeight` stands beside the component; it is 0 in the browser, whose frame has no status bar. */
export type StatusBarHeight = number;
