import { readOnlyFeature } from "./recordMessage";
import { MessageId, sts } from "./wire";

export const ConnectedDeviceType = sts.Sts_ConnectedDeviceType_t;
export type ConnectedDeviceType = sts.Sts_ConnectedDeviceType_t;

/** The handshake: the tool asks who has connected, and the phone answers that it is an app. */
export class FeatureOstrel extends readOnlyFeature({
  name: "OSTREL",
  id: MessageId.MESSAGE_ID_OSTREL,
  initially: { ConnectedDeviceType: ConnectedDeviceType.CONNECTED_DEVICE_TYPE_APP },
}) {}
