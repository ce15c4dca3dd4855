import { NavigationContext } from "@react-navigation/native";
import { memo, useContext } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks, textSize } from "#/common/looks/text";
import { touchHeight } from "#/common/looks/touch";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { PageTitle } from "#/common/widgets/pageTitle";
import { Text } from "#/common/widgets/text";
import { back } from "#/platform/back";
import { scaleSizeW } from "#/platform/screen";

import { I18n } from "../text/I18n";
import { BackIcon, SearchIcon } from "./icons";

export interface TavikTitleProps {
  /** By default that of the surrounding screen. */
  navigation?: { goBack: () => void };
  title?: string;
  /** Which of several pages with this title it is, for those who only hear it. */
  step?: string;
  hideBack?: boolean;
  /** Makes the bar transparent. */
  showBackground?: boolean;
  /** Keeps the bar's colour even then. */
  isDeepColor?: boolean;
  /** Adds a magnifying glass; the text says what can be searched for. */
  search?: string;
  onPressSearch?: () => void;

  // One of these is shown at the right edge.
  transactions?: string;
  share?: boolean;
  transactionsAction?: () => void;
  complete?: boolean;
  onComplete?: () => void;
  save?: boolean;
  onPressSave?: () => void;

  // What the back arrow does; the first one that is set is used.
  backFunc?: () => void;
  onSearch?: boolean;
  clearSearch?: () => void;
  onCoupon?: boolean;
  clearCouponInterval?: () => void;
  isSurvey?: boolean;
  onSurveyBack?: () => void;
}

export const TavikTitle = memo(function TavikTitle(props: TavikTitleProps) {
  const own = useContext(NavigationContext);
  const {
    title = "",
    step,
    hideBack = false,
    showBackground,
    isDeepColor,
    search,
    navigation = own,
  } = props;

  const goBack = () => {
    if (props.backFunc) props.backFunc();
    else if (props.onSearch) props.clearSearch?.();
    else if (props.onCoupon) props.clearCouponInterval?.();
    else if (props.isSurvey) props.onSurveyBack?.();
    else navigation?.goBack();
  };

  return (
    <View style={[styles.bar, showBackground && !isDeepColor && styles.clear]}>
      <View style={styles.slot}>
        {!hideBack && (
          <TouchableOpacity
            role="button"
            accessibilityLabel={I18n.t("registration.back")}
            style={styles.back}
            onPress={goBack}
          >
            <BackIcon fill={colors.onDark} width={scaleSizeW(30)} height={scaleSizeW(30)} />
          </TouchableOpacity>
        )}
      </View>
      <PageTitle
        title={title}
        step={step}
        style={[styles.title, edgeOf(props) && styles.besideEdge]}
      >
        <AdjustLabel text={title} numberOfLines={1} style={styles.name} />
      </PageTitle>
      {search !== undefined && (
        <TouchableOpacity
          role="button"
          accessibilityLabel={search}
          style={styles.search}
          onPress={props.onPressSearch}
        >
          <SearchIcon fill={colors.onDark} width={scaleSizeW(25)} height={scaleSizeW(25)} />
        </TouchableOpacity>
      )}
      <RightEdge {...props} />
    </View>
  );
});

/** For pages without a title: on a phone without a back key there would be no way back. */
export const WayBack = ({ showBackground }: Pick<TavikTitleProps, "showBackground">) =>
  back.press && <TavikTitle showBackground={showBackground} />;

/** The text at the right edge, and its action. */
function edgeOf(props: TavikTitleProps) {
  if (props.transactions) return { text: props.transactions, onPress: props.transactionsAction };
  if (props.complete) return { text: I18n.t("registration.step3"), onPress: props.onComplete };
  if (props.save) return { text: I18n.t("select.save"), onPress: props.onPressSave };
  return undefined;
}

function RightEdge(props: TavikTitleProps) {
  if (props.share) {
    return (
      <TouchableOpacity role="button" style={styles.share} onPress={props.transactionsAction}>
        <Text style={styles.shareMark}>{glyphs.share}</Text>
      </TouchableOpacity>
    );
  }
  const edge = edgeOf(props);
  return (
    edge && (
      <TouchableOpacity role="button" style={styles.edge} onPress={edge.onPress}>
        <AdjustLabel text={edge.text} numberOfLines={2} style={styles.edgeText} />
      </TouchableOpacity>
    )
  );
}

const height = touchHeight(44);
const edgeWidth = scaleSizeW(110);

const styles = StyleSheet.create({
  bar: {
    width: scaleSizeW(375),
    height,
    flexDirection: "row",
    alignItems: "center",
    backgroundColor: colors.bar,
  },
  clear: { backgroundColor: "transparent" },
  slot: { width: scaleSizeW(40), height, zIndex: 1 },
  // Wider than its slot, to be easy to hit; the centred title rarely reaches this far.
  back: { width: 48, height, paddingLeft: scaleSizeW(5), justifyContent: "center" },
  title: { width: scaleSizeW(295), alignItems: "center" },
  // Keeps the title centred.
  besideEdge: { paddingHorizontal: edgeWidth - scaleSizeW(40) },
  name: { fontSize: textSize(17), color: colors.onDark, textAlign: "center" },
  search: {
    width: 44,
    height,
    marginLeft: scaleSizeW(40) - 44,
    alignItems: "center",
    justifyContent: "center",
  },
  edge: {
    position: "absolute",
    right: 0,
    minWidth: 44,
    maxWidth: edgeWidth,
    height,
    paddingHorizontal: 10,
    alignItems: "flex-end",
    justifyContent: "center",
  },
  edgeText: { ...looks.hint, color: colors.onDark, textAlign: "right" },
  share: {
    position: "absolute",
    right: 0,
    minWidth: 44,
    height,
    paddingRight: scaleSizeW(14.5),
    alignItems: "flex-end",
    justifyContent: "center",
  },
  shareMark: { ...glyphLook(16), color: colors.onDark },
});
