import QrCodePicture from "react-native-qrcode-svg";

import type { QrCodeProps } from "./contract";

export const QrCode = ({ text, ...look }: QrCodeProps) => <QrCodePicture value={text} {...look} />;
