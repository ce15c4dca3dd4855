import type { AppLanguage } from "#/common/text/languages";
import { useReply } from "#/foundation/api/useReply";
import { languageDict } from "#/foundation/settings/constants";
import { appActions } from "#/foundation/store/actions";
import { useAppDispatch } from "#/foundation/store/hooks";
import { I18n } from "#/foundation/text/I18n";
import { loadLanguage, setLanguage } from "#/foundation/text/language";
import { locale } from "#/platform/locale";

import { LanguagePicker } from "./languagePicker";
import { languageName, offeredLanguages } from "./languages";

/** Shows the app's language, and changes it once the texts of another one have loaded. */
export function LanguageChoice({ language, onChange }: { language: string; onChange: () => void }) {
  const dispatch = useAppDispatch();
  const change = useReply({
    ask: async (code: AppLanguage) => loadLanguage(code),
    onReply: (_texts, code) => {
      setLanguage(code);
      dispatch(appActions.setAppLanguage(code));
      onChange();
    },
    failureText: I18n.t("common.network_error"),
  });
  return (
    <LanguagePicker
      label={languageName(language)}
      options={offeredLanguages(locale.languageTags)}
      onChoose={(name) => {
        // Of two choices the later one counts.
        change.end();
        change.send(languageDict[name] ?? "en");
      }}
    />
  );
}
