import { sts } from "#/connectivity-module/messages/wire";

const { RESTRICTION_LEVEL_HIGH, RESTRICTION_LEVEL_MEDIUM, RESTRICTION_LEVEL_LOW } =
  sts.Sts_RestrictionLevel_t;
const pressWithinMs = 10_000;

/** Decides which phones may change a tool. */
export class ToolAccess {
  /** The rights of the connected phone. */
  level = RESTRICTION_LEVEL_HIGH;
  private readonly pressed = new Set<() => void>();

  /** `knownPhones`: the access tokens of phones that were authorised before. */
  constructor(readonly knownPhones: Set<number>) {}

  get isGranted(): boolean {
    return this.level === RESTRICTION_LEVEL_LOW;
  }

  press(): void {
    for (const confirm of this.pressed) confirm();
  }

  /** Resolves with whether the tool's button is pressed in time. */
  isPressed(): Promise<boolean> {
    return new Promise((resolve) => {
      const end = (isPressed: boolean) => {
        clearTimeout(timer);
        this.pressed.delete(confirm);
        resolve(isPressed);
      };
      const confirm = () => end(true);
      const timer = setTimeout(() => end(false), pressWithinMs);
      this.pressed.add(confirm);
    });
  }

  /** A new phone is authorised by a press of the button; later its token is enough. */
  async admit({ AccessToken, AccessTokenCommand }: sts.IToolAccessToken) {
    const token = Number(AccessToken);
    const isNew = AccessTokenCommand === sts.Sts_AccessTokenCommand_t.ACCESS_TOKEN_COMMAND_ADD;
    if (isNew && (await this.isPressed())) this.knownPhones.add(token);
    const isKnown = this.knownPhones.has(token);
    this.level = isKnown ? RESTRICTION_LEVEL_LOW : RESTRICTION_LEVEL_HIGH;
    const { VALIDATION_STATUS_VALID, VALIDATION_STATUS_INVALID } = sts.Sts_ValidationStatus_t;
    return {
      AccessToken,
      AccessTokenCommand,
      ValidationStatus: isKnown ? VALIDATION_STATUS_VALID : VALIDATION_STATUS_INVALID,
      SessionRestrictionLevel: this.level,
    };
  }

  /** All phones must be authorised again. */
  reset(): void {
    this.knownPhones.clear();
    this.level = RESTRICTION_LEVEL_MEDIUM;
  }

  /** The next phone starts without rights. */
  linkEnded(): void {
    this.level = RESTRICTION_LEVEL_HIGH;
  }
}
