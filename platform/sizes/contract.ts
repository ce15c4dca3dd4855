/** From the upper right corner of what holds the icon that opens the menu. */
interface MenuPlace {
  top: number;
  right: number;
}

/** What the smart tools' pages draw in another size on each phone, in points of the design. */
export interface Sizes {
  /** In points of the screen. */
  titleBarHeight: number;
  menu: MenuPlace;
  /** The one in the title bar of a tool's alerts. */
  alertsMenu: MenuPlace;
  /** The triangle with which menus and bubbles point to an icon. Its height is a part of its width. */
  pointer: { width: number; height: number };
  /** From a menu's right edge. */
  menuPointerRight: number;
  checkMark: number;
  /** Of the lines that mark a slider's steps. */
  sliderMarkHeight: number;
  /** In points of the screen. Without it the system's own one. */
  switchHeight?: number;
  /** In points of the screen. Without it that of its letters. */
  nameFieldHeight?: number;
}
