import { loadTexts } from "#/foundation/text/I18n";

// In the app these texts load with the pages that use them. Unit tests render parts of such pages on their own.
await Promise.all([loadTexts("home"), loadTexts("later")]);
