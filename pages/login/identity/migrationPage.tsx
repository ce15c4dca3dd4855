import { appSettings } from "#/foundation/settings/appSettings";
import { useAppSelector } from "#/foundation/store/hooks";
import { AwaitedPage } from "#/foundation/widgets/awaitedPage";
import { WayBack } from "#/foundation/widgets/tavikTitle";

/** On this page of the identity service a member moves an older account over to it. */
export function MigrationPage() {
  const country = useAppSelector(({ login }) => login.consumerInfo?.country ?? "");
  const path = "/api/oauth-service/migration/complete-page?countryCode=";
  return (
    <>
      <WayBack />
      <AwaitedPage
        address={`${appSettings.currentEnv.baseURL}${path}${encodeURIComponent(country)}`}
      />
    </>
  );
}
