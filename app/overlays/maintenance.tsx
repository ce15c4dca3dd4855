import { useEffect } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";

import webMainUser from "#/assets/images/web_main_user.png";
import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { availabilityApi } from "#/foundation/api/availability";
import { rootNavigation } from "#/foundation/navigation/rootNavigation";
import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { HtmlText } from "#/foundation/widgets/htmlText";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { scaleSizeH, scaleSizeW } from "#/platform/screen";

const pollMs = 10_000;

/** Stands over the app while the back end is being worked on, and leaves by itself. */
export function Maintenance() {
  const { params } = useRouteParams<"maintenance">();
  const { id, title, content = "", endTime } = params;

  useEffect(() => {
    const leave = () => rootNavigation.navigate("HomePage");
    let open = true;
    const poll = setInterval(() => {
      availabilityApi.getScreenisWithdraw(id).then(
        ({ data }) => {
          if (open && data.data === true) leave();
        },
        () => undefined, // The next tick asks again.
      );
      if (Date.now() > endTime) leave();
    }, pollMs);
    return () => {
      open = false;
      clearInterval(poll);
    };
  }, [id, endTime]);

  return (
    <View style={styles.page}>
      <TavikHeaderWithLogo />
      <View style={styles.body}>
        <Image source={webMainUser} style={styles.picture} />
        <Text style={styles.title}>{title}</Text>
        <ScrollView style={styles.content}>
          <HtmlText html={content} style={styles.text} />
        </ScrollView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.bar },
  body: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    padding: scaleSizeW(24),
    gap: 20,
  },
  picture: { width: scaleSizeW(110), height: scaleSizeW(220), resizeMode: "contain" },
  title: { ...looks.title, color: colors.onDark, textAlign: "center" },
  content: { width: "100%", flexGrow: 0, maxHeight: scaleSizeH(300) },
  text: { ...looks.body, color: colors.onDark },
});
