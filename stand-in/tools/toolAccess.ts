import { sts } from "#/connectivity-module/messages/wire";

const { RESTRICTION_LEVEL_HIGH, RESTRICTION_LEVEL_MEDIUM, RESTRICTION_LEVEL_LOW } =
  sts.Sts_RestrictionLevel_t;
const pressWithinMs = 10_000;

/** Whom a tool lets change it. */
export class ToolAccess {
  /** What the phone on the link may do. */
  level = RESTRICTION_LEVEL_HIGH;
  private readonly pressed = new Set<() => void>();

  /** `knownPhones`: the tokens of those that were let in before. */
  constructor(readonly knownPhones: Set<number>) {}

  get isGranted(): boolean {
    return this.level === RESTRICTION_LEVEL_LOW;
  }

  press(): void {
    for (const confirm of this.pressed) confirm();
  }

  /** Whether somebody presses the tool's button now. */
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

  /** A new phone is let in by a press of the button; afterwards its token is enough. */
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

  /** All phones have to be let in again. */
  reset(): void {
    this.knownPhones.clear();
    this.level = RESTRICTION_LEVEL_MEDIUM;
  }

  /** The next phone begins as a stranger. */
  linkEnded(): void {
    this.level = RESTRICTION_LEVEL_HIGH;
  }
}
