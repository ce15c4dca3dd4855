import QrCodePicture from "react-native-qrcode-svg";

import type { QrCodeProps } from "./contract";

/** Stays empty when the text is too long for any code. */
export const QrCode = ({ text, ...look }: QrCodeProps) => (
  <QrCodePicture
    value={text}
    {...look}
    onError={() => console.warn("A text does not fit into a QR code.")}
  />
);
