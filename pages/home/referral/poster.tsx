import type { Ref } from "react";
import { Image, StyleSheet, View } from "react-native";

import posterBigger from "#/assets/images/poster_bigger.png";
import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { QrCode } from "#/platform/qrCode";

interface PosterProps {
  ref: Ref<View>;
  /** The link of the invitation, "" until it has come. */
  link: string;
  /** Address of the picture with the mini program's code. */
  miniProgramCode: string;
}

// The poster is made for WeChat in China, whatever language the app speaks.
const captions = { app: "App下载", miniProgram: "微信小程序" };

/** The picture that is shared in WeChat. It is drawn outside the screen, in the size in which it is sent. */
export function Poster({ ref, link, miniProgramCode }: PosterProps) {
  return (
    <View aria-hidden style={styles.beside}>
      <View ref={ref} collapsable={false} style={styles.poster}>
        <Image source={posterBigger} resizeMode="stretch" style={styles.poster} />
        {link !== "" && (
          <View style={[styles.code, styles.app]}>
            <View style={styles.quiet}>
              <QrCode text={link} size={68} />
            </View>
            <Text style={styles.caption}>{captions.app}</Text>
          </View>
        )}
        <View style={[styles.code, styles.miniProgram]}>
          {miniProgramCode !== "" && (
            <Image source={{ uri: miniProgramCode }} style={styles.round} />
          )}
          {link !== "" && <Text style={styles.caption}>{captions.miniProgram}</Text>}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  beside: { position: "absolute", left: -1000, top: 0 },
  poster: { width: 500, height: 728 },
  code: { position: "absolute", bottom: 10, alignItems: "center", gap: 4 },
  app: { right: 115 },
  miniProgram: { right: 30 },
  quiet: { padding: 1, backgroundColor: colors.ground },
  round: { width: 70, height: 70, borderRadius: 35 },
  caption: { ...looks.hint, color: colors.onDark },
});
