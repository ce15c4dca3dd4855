import { useState } from "react";
import { View } from "react-native";

import { myToolsApi } from "#/foundation/api/myTools";
import { useReply } from "#/foundation/api/useReply";
import { useTimeLimit } from "#/foundation/api/useTimeLimit";
import { loadCountryAttributes } from "#/foundation/member/countryAttributes";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { WebView } from "#/platform/webView";

import { FormFailure } from "./formFailure";
import { formAddress, formScript, readFormMessage } from "./repairForm";

/** The repair service's form for the tools that the member has picked. */
export function NewERepairWrapper() {
  const navigation = useAppNavigation();
  const { products } = useRouteParams<"NewERepairWrapper">();
  const country = useAppSelector(({ login }) => login.consumerInfo?.country);
  const [isUnreported, setIsUnreported] = useState(false);

  const { email, hotline } = useReply({
    about: country,
    ask: loadContacts,
    onFailure: () => console.log("get service phone or email failed"),
  }).reply ?? { email: "", hotline: "" };

  const reference = useReply({
    about: products,
    ask: async (ids) => {
      const { data } = await myToolsApi.getPrefillReferenceIds(ids);
      if (!data.data) throw new Error("The form has no reference.");
      return data.data;
    },
    onFailure: (failure) =>
      console.log("Error in service.getPrefillReferenceIds:", String(failure)),
  });

  const report = useReply({
    ask: (requestId: number | string) => myToolsApi.postERepairSuccess(products, requestId),
    onFailure: (failure) => {
      console.log("Error in service.postERepairRequest:", String(failure));
      setIsUnreported(true);
    },
  });
  // Wait for the report, so that the list behind the form shows these tools as in service.
  const isReporting = useTimeLimit(report.isWaiting);

  const hear = (text: string) => {
    const message = readFormMessage(text);
    console.log("The repair form says:", message?.type);
    if (message?.type === "TrloCallback") report.send(message.requestId);
    else if (message?.type === "BackToStartPage") navigation.navigate("Home");
    else if (message?.type === "CreateAnotherOrder") navigation.returnTo("ERepairChooseTools");
  };
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle title={I18n.t("myTools.repair")} />
      {reference.reply !== undefined && (
        <WebView
          source={{ shipped: "eRepair.html" }}
          injectedJavaScript={formScript({
            address: formAddress(country),
            reference: reference.reply,
            email,
            hotline,
          })}
          onMessage={({ nativeEvent }) => hear(nativeEvent.data)}
        />
      )}
      {(reference.reply === undefined || isReporting) && <Loading />}
      <FormFailure
        visible={reference.failure !== undefined || isUnreported}
        email={email}
        hotline={hotline}
        onClose={() => {
          setIsUnreported(false);
          navigation.goBack();
        }}
      />
    </View>
  );
}

/** Fails unless both are known. */
async function loadContacts(country: string) {
  const { Hotline: hotline, "Service Email": email } = await loadCountryAttributes(country);
  if (!hotline || !email) throw new Error("A contact is missing.");
  return { email, hotline };
}
