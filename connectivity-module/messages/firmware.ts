import type { CapabilityName } from "../vocabulary/capabilities";
import { UnsupportedValueError } from "../vocabulary/errors";
import type { CapabilityValue, ToolCapability } from "../vocabulary/tools";
import type { Access } from "./fields";
import { notification } from "./recordMessage";
import { localMessage, ToolMessage } from "./toolMessage";
import { MessageId, sts } from "./wire";

/** A step of an update that the phone does without the tool. Its result is cached like a tool's answer. */
abstract class LocalMessage extends ToolMessage {
  readonly messageId = localMessage;

  protected mapToSTS(): object {
    return {};
  }

  protected mapFromSTS(): void {}
}

export interface FirmwareCheck {
  bootLoaderVersion?: string;
  hardwareVersion?: string;
  region?: string;
  softwareVersion?: string;
  downloadAvailable?: boolean;
  firmwareURL?: string;
  licenceBundleURL?: string;
  metadataURL?: string;
}

/** What the back end was asked about newer firmware, and what it answered. */
export class CommandFotaCheck extends LocalMessage {
  readonly messageName = "TOOL_COMO_FOTA_CHECK";
  override readonly includedCapabilities = [
    "TOOL_COMO_FOTA_CHECK",
    "TOOL_COMO_DOWNLOAD_AVAILABLE",
    "TOOL_COMO_FW_URL",
    "TOOL_COMO_LICENCE_BUNDLE_URL",
    "TOOL_COMO_METADATA_URL",
  ] as const;

  constructor(readonly value: FirmwareCheck = {}) {
    super();
  }

  getCapabilityValue(name: CapabilityName): CapabilityValue | undefined {
    const values: { [Name in CapabilityName]?: CapabilityValue } = {
      TOOL_BOOTLOADER_VERSION: this.value.bootLoaderVersion,
      TOOL_HW_VERSION: this.value.hardwareVersion,
      TOOL_SW_VERSION: this.value.softwareVersion,
      TOOL_COMO_DOWNLOAD_AVAILABLE: this.value.downloadAvailable,
      TOOL_COMO_FW_URL: this.value.firmwareURL,
      TOOL_COMO_LICENCE_BUNDLE_URL: this.value.licenceBundleURL,
      TOOL_COMO_METADATA_URL: this.value.metadataURL,
    };
    return values[name];
  }
}

/** The firmware image as it was downloaded. */
export class CommandFotaDownload extends LocalMessage {
  readonly messageName = "TOOL_COMO_FOTA_DOWNLOAD";
  override readonly includedCapabilities = ["TOOL_COMO_FOTA_DOWNLOAD"] as const;
  readonly value: Uint8Array | undefined;

  constructor(image?: Uint8Array) {
    super();
    this.value = image;
  }

  getCapabilityValue(name: CapabilityName): CapabilityValue | undefined {
    return name === "TOOL_COMO_FOTA_DOWNLOAD" ? this.value : undefined;
  }
}

/** Names the firmware file to send to the tool. */
export class CommandFotaUpdateStart extends LocalMessage {
  readonly messageName = "TOOL_COMO_FOTA_UPDATE_START";
  override readonly includedCapabilities = ["TOOL_COMO_FOTA_START"] as const;
  override readonly requiredCapabilities = ["TOOL_COMO_FOTA_START"] as const;
  value: string | undefined;

  constructor(file?: string) {
    super();
    this.value = file;
  }

  getCapabilityValue(name: CapabilityName): CapabilityValue | undefined {
    return name === "TOOL_COMO_FOTA_START" ? this.value : undefined;
  }

  override setCapability({ name, value }: ToolCapability): this {
    if (name === "TOOL_COMO_FOTA_START" && typeof value === "string") this.value = value;
    return this;
  }
}

const version: Access<sts.INodeComoConfirmation> = {
  read: () => undefined,
  write: (content, value) => {
    if (!(value instanceof Uint8Array || Array.isArray(value)))
      throw new UnsupportedValueError(value);
    content.NewAvailableSoftwareVersion = Uint8Array.from(value);
  },
};

/** Tells the connectivity module to install what it has received. */
export class CommandFotaInstall extends notification({
  name: "TOOL_COMO_FOTA_INSTALL",
  id: MessageId.MESSAGE_ID_NODE_COMO_CONFIRMATION,
  carries: { TOOL_COMO_FOTA_INSTALL: version },
  initially: {
    ComoConfirmationItem:
      sts.Sts_ComoConfirmationItem_t.COMO_CONFIRMATION_ITEM_APPLICATION_FW_UPDATE,
    ConfirmationStatus: sts.Sts_ConfirmationStatus_t.CONFIRMATION_STATUS_CONFIRMED,
  },
}) {}
