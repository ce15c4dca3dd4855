import { loadTexts } from "#/foundation/text/I18n";

// In the app they come with the pages that name them. Unit tests draw what stands on those pages alone.
await Promise.all([loadTexts("home"), loadTexts("later")]);
