import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { I18n } from "#/foundation/text/I18n";

/** A text in which the name of the cashback policy is a link to it, wherever it occurs. */
export function PolicyText({ text }: { text: string }) {
  const navigation = useAppNavigation();
  const title = I18n.t("wallet.cashbackLegalContent");
  const open = () =>
    navigation.push("pdfWebview", { url: "bundle-assets://cashback_policy.pdf", title });
  const [first, ...others] = title ? text.split(title) : [text];
  return (
    <Text style={looks.label}>
      {first}
      {others.map((words, at) => [
        <Text key={at} role="link" style={looks.link} onPress={open}>
          {title}
        </Text>,
        words,
      ])}
    </Text>
  );
}
