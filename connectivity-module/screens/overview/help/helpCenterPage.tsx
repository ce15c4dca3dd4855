import { Image, ScrollView, StyleSheet, View } from "react-native";

import firstSteps from "#/assets/images/firstSteps.png";
import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import { AccordionList } from "#/connectivity-module/ui/accordionList";
import { HeaderDivider } from "#/connectivity-module/ui/headerDivider";
import { body, padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { TavikTitle } from "#/connectivity-module/ui/tavikTitle";
import { useModuleParams } from "#/connectivity-module/ui/useModuleNavigation";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

import { useToolPage } from "../../useToolPage";
import { helpSections } from "./helpSections";

/** What the signs on the tools' pages mean, and how to begin. It is the same for all tools. */
export default function HelpCenterPage() {
  // The tool from whose page the help was opened, if any.
  const { id = "" } = useModuleParams<"helpCenterPage">() ?? {};
  useToolPage("HelpPage", { id });
  return (
    <View style={body}>
      <TavikTitle title={tc("help.title")} />
      <HeaderDivider />
      <View style={styles.subject}>
        <Text style={TrlonTextStyles.bold.normal}>{tc("help.subject")}</Text>
      </View>
      <ScrollView>
        <Image source={firstSteps} resizeMode="contain" style={styles.picture} />
        <AccordionList sections={helpSections()} expandMultiple headerSpace="left-side" />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  subject: {
    justifyContent: "center",
    height: scaleSizeW(65),
    paddingHorizontal: padding.normal,
    backgroundColor: ConnectivityColors.white,
  },
  picture: { width: "100%", height: scaleSizeW(230), backgroundColor: ConnectivityColors.white },
});
