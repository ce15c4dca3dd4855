export interface StatusBarProps {
  /** Colour of its signs. */
  content: "dark" | "light";
  hidden?: boolean;
}
