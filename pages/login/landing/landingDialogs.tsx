import type { ReactNode } from "react";

import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { traitsOf } from "#/foundation/settings/countries";
import { countryName } from "#/foundation/text/placeNames";

import { ConsentQuestion } from "./consentQuestion";
import { CountryQuestion } from "./countryQuestion";
import { EnvironmentLabel } from "./environmentLabel";
import type { Consent } from "./firstConsent";
import { LoginNotice } from "./loginNotice";
import { Refusal } from "./refusal";
import type { useCountry } from "./useCountry";
import type { useLoginNotice } from "./useLoginNotice";

interface LandingDialogsProps {
  country: ReturnType<typeof useCountry>;
  languages: ReactNode;
  consent: Consent;
  onAgree: () => void;
  showsEnvironment: boolean;
  onEnvironmentRead: () => void;
  notice: ReturnType<typeof useLoginNotice>;
}

/** What visitors are told and asked, one dialog after the other. */
export function LandingDialogs(props: LandingDialogsProps) {
  const { country, languages, consent, onAgree, showsEnvironment, onEnvironmentRead, notice } =
    props;
  const { region, named } = country;
  const navigation = useAppNavigation();
  const { asksForConsentFirst, keptAccounts } = traitsOf(country.code);
  const visitedCountry = region ? countryName(region.isoCode, region.name) : "";

  if (region?.isServed === false) return <Refusal country={visitedCountry} />;
  if (showsEnvironment) return <EnvironmentLabel onClose={onEnvironmentRead} />;
  if (country.isAsking)
    return (
      <CountryQuestion
        visitedCountry={visitedCountry}
        country={named && countryName(named.value, named.description)}
        onChange={() =>
          navigation.navigate("countryList", { onChangeCountrySelect: country.choose })
        }
        onConfirm={country.confirm}
        languages={languages}
      />
    );
  if (asksForConsentFirst && consent === "missing") return <ConsentQuestion onAgree={onAgree} />;
  if (notice.isOpen) return <LoginNotice keptAccounts={keptAccounts} onClose={notice.close} />;
  return null;
}
