/** A strip across the page that disappears by itself. A newer one replaces it. */
export interface MessageBanner {
  message: string;
  type: "success" | "error" | "warning" | "info";
  /** In milliseconds; 2000 if absent or 0. */
  timeout?: number;
  /** Called once, when the banner has disappeared. */
  onAnimationEnd?: () => void;
}

/** A dialog with one button. */
export interface TextModal {
  modalId?: undefined;
  /** Selects the icon beside the title. */
  type?: "info" | "warning" | "error";
  title?: string;
  /** Cuts the title to one line. */
  isOmit?: boolean;
  body?: string;
  image?: "awakeForScanning";
  /** On the button, in place of "OK". */
  customizedText?: string;
}

/** A dialog that is always the same. */
export interface NamedModal {
  modalId: "flightMode" | "hostAppError" | "mediaWritePermission" | "loginRequired";
}

export type MessageModal = TextModal | NamedModal;
