import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { LiveRegion } from "#/common/widgets/liveRegion";
import { Text } from "#/common/widgets/text";
import { pointsApi } from "#/foundation/api/points";
import { useReply } from "#/foundation/api/useReply";
import { appSettings } from "#/foundation/settings/appSettings";
import { useAppSelector } from "#/foundation/store/hooks";
import { StorageOpt } from "#/foundation/text/expiringStorage";
import { I18n } from "#/foundation/text/I18n";
import { CloseButton } from "#/foundation/widgets/closeButton";
import { Divider } from "#/foundation/widgets/divider";
import { clipboard } from "#/platform/clipboard";

import { type ExpiryDismissals, type ExpiryNotice, noticesOf, timeIn } from "./expiringPoints";

/** Tells which points run out at the end of the month, until the member closes it. */
export function ExpiringNotices() {
  const member = useAppSelector(({ login }) => login.consumerInfo?.id);
  const { reply: notices = [] } = useReply({ about: member, ask: loadNotices, isSilent: true });
  const [closed, setClosed] = useState<readonly ExpiryNotice["kind"][]>([]);

  const close = ({ kind, serverTime }: ExpiryNotice) => {
    setClosed([...closed, kind]);
    // Load the record again: another page may have changed it.
    if (member !== undefined)
      void loadDismissals(member).then((stored) =>
        StorageOpt.save(storedAs(member), { ...stored, [kind]: serverTime }),
      );
  };

  const shown = notices.filter(({ kind }) => !closed.includes(kind));
  return kinds.map((kind) => {
    const notice = shown.find((other) => other.kind === kind);
    if (!notice) return <LiveRegion key={kind} />;
    const text = I18n.t(texts[kind], { name: Math.trunc(notice.expireAmount) });
    return (
      <LiveRegion key={kind} text={text}>
        {notice !== shown[0] && <Divider expirePoints={1} />}
        <View style={styles.notice}>
          <Text aria-hidden style={styles.glyph}>
            {glyphs.info}
          </Text>
          <Text style={styles.text}>{text}</Text>
          <CloseButton size={18} color={colors.text} onPress={() => close(notice)} />
        </View>
      </LiveRegion>
    );
  });
}

const texts = {
  point: "pointDetail.point_expire_tips",
  ambrilPoint: "pointDetail.ambril_point_expire_tips",
} as const;
/** In their order on the page. */
const kinds = ["point", "ambrilPoint"] as const;

async function loadNotices(member: number): Promise<ExpiryNotice[]> {
  const closed = await loadDismissals(member);
  const records = (await pointsApi.expirePointsByUser({ userId: member })).data.data ?? [];
  const isReleased = appSettings.currentEnv.env === "prod";
  const testTime = isReleased ? undefined : timeIn(await clipboard.readText());
  return noticesOf(records, closed, testTime);
}

const storedAs = (member: number) => `pointExpire${member}`;

const loadDismissals = (member: number) =>
  new Promise<ExpiryDismissals>((resolve) => {
    StorageOpt.loaddata(storedAs(member), (stored) => {
      resolve(typeof stored === "object" && stored ? stored : {});
    });
  });

const styles = StyleSheet.create({
  notice: {
    minHeight: 45,
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: 16,
    gap: 8,
    backgroundColor: "#ffedcd",
  },
  glyph: { ...glyphLook(18, "iconfont"), color: colors.text },
  text: { ...looks.hint, flex: 1, paddingVertical: 6 },
});
