import { appSettings } from "#/foundation/settings/appSettings";
import { useAppSelector } from "#/foundation/store/hooks";
import { Loading } from "#/foundation/widgets/loading";
import { WayBack } from "#/foundation/widgets/tavikTitle";
import { WebView } from "#/platform/webView";

/** On this page of the identity service a member moves an older account over to it. */
export function MigrationPage() {
  const country = useAppSelector(({ login }) => login.consumerInfo?.country ?? "");
  const path = "/api/oauth-service/migration/complete-page?countryCode=";
  return (
    <>
      <WayBack />
      <WebView
        source={{ uri: `${appSettings.currentEnv.baseURL}${path}${encodeURIComponent(country)}` }}
        renderLoading={() => <Loading />}
      />
    </>
  );
}
