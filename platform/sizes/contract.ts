/** Offset from the upper right corner of the parent of the icon that opens the menu. */
interface MenuPlace {
  top: number;
  right: number;
}

/** Sizes on the smart tools' pages that differ between the phones, in points of the design. */
export interface Sizes {
  /** In points of the screen. */
  titleBarHeight: number;
  menu: MenuPlace;
  /** For the menu in the title bar of a tool's alerts. */
  alertsMenu: MenuPlace;
  /** The triangle with which menus and bubbles point to an icon. Its height is part of its width. */
  pointer: { width: number; height: number };
  /** Distance from the menu's right edge. */
  menuPointerRight: number;
  checkMark: number;
  /** For the lines that mark a slider's steps. */
  sliderMarkHeight: number;
  /** In points of the screen. By default the system's own height. */
  switchHeight?: number;
  /** In points of the screen. By default the height of its text. */
  nameFieldHeight?: number;
}
