import { useCallback, useEffect, useReducer, useState } from "react";
import { FlatList, Image, StyleSheet, View } from "react-native";

import noAlertImage from "#/assets/images/noAlertImage.png";
import { withErrorBoundary } from "#/common/widgets/errorBoundary";
import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import { formatAlertTime } from "#/connectivity-module/state/alertTimes";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { filterForValid } from "#/connectivity-module/state/tool/selectors";
import { body, margin, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { SwipeHintFooter } from "#/connectivity-module/ui/swipeHintFooter";
import { PullToRead, ToolTitle } from "#/connectivity-module/ui/toolTitle";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

import { toolScreen } from "../../features/frame/toolScreen";
import { useOpenRow } from "../../useOpenRow";
import { useToolPage } from "../../useToolPage";
import { AlertChoice, AlertRow } from "./alertRow";
import { DeletionQuestion, useDeletion } from "./deletion";
import { EditBar } from "./editBar";
import { useOptions } from "./useOptions";

/** What a tool has complained about, the newest first. */
function ToolAlertsPage({ tool }: { tool: DeviceRecord }) {
  const { id: toolId, isNfc, toolAlerts } = tool;
  useToolPage("AlertPage", tool);
  const alerts = filterForValid(toolAlerts);
  useEverySecond();
  const { openId, turn } = useOpenRow();
  const deleteAlerts = useDeletion(toolId);

  /** Only while several are chosen to be deleted together. */
  const [chosenIds, setChosenIds] = useState<readonly string[]>();
  const choose = useCallback((id: string, isChosen: boolean) => {
    setChosenIds((ids = []) => (isChosen ? [...ids, id] : ids.filter((other) => other !== id)));
  }, []);
  const [optionsIcon, optionsMenu] = useOptions({
    text: tc("toolDetail.alerts.alertsEdit"),
    disabled: alerts.length === 0,
    onChoose() {
      if (openId !== undefined) turn(openId, false);
      setChosenIds([]);
    },
  });

  return (
    <View style={body}>
      <ToolTitle id={toolId} title={tc("toolDetail.alerts.title")}>
        {optionsIcon}
      </ToolTitle>
      <FlatList
        data={alerts}
        windowSize={7}
        keyExtractor={({ id }) => id}
        renderItem={withErrorBoundary(({ item: alert }) => {
          const cell = { alert, time: formatAlertTime(alert.date) };
          return chosenIds ? (
            <AlertChoice {...cell} isChosen={chosenIds.includes(alert.id)} choose={choose} />
          ) : (
            <AlertRow {...cell} toolId={toolId} isOpen={alert.id === openId} turn={turn} />
          );
        })}
        refreshControl={isNfc ? <PullToRead id={toolId} /> : undefined}
        ListEmptyComponent={NoAlerts}
        ListFooterComponent={
          isNfc && alerts.length > 0 ? <SwipeHintFooter text={tc("landing.nfc.swipe")} /> : null
        }
        contentContainerStyle={styles.content}
      />
      {chosenIds && (
        <EditBar
          count={alerts.length}
          chosenCount={alerts.filter(({ id }) => chosenIds.includes(id)).length}
          onChooseAll={(isChosen) => setChosenIds(isChosen ? alerts.map(({ id }) => id) : [])}
          onDelete={() => {
            setChosenIds(undefined);
            deleteAlerts(chosenIds, "alertsDeleteMessage");
          }}
          onCancel={() => setChosenIds(undefined)}
        />
      )}
      {optionsMenu}
      <DeletionQuestion
        alerts={alerts}
        onDelete={(id) => deleteAlerts([id], "alertDeleteMessage")}
      />
    </View>
  );
}

/** Keeps the times in the list up to date. */
function useEverySecond() {
  const [, tick] = useReducer((seconds: number) => seconds + 1, 0);
  useEffect(() => {
    const clock = setInterval(tick, 1000);
    return () => clearInterval(clock);
  }, []);
}

const NoAlerts = () => (
  <View style={styles.empty}>
    <Image source={noAlertImage} resizeMode="contain" style={styles.picture} />
    <Text style={styles.noAlerts}>{tc("toolDetail.alerts.noAlerts")}</Text>
  </View>
);

const styles = StyleSheet.create({
  content: { paddingVertical: margin.small },
  empty: {
    alignItems: "center",
    marginTop: scaleSizeW(200) - margin.small,
    paddingHorizontal: margin.normal,
    gap: scaleSizeW(28),
  },
  picture: { width: scaleSizeW(220), height: scaleSizeW(150) },
  noAlerts: {
    ...TrlonTextStyles.medium.normal,
    color: ConnectivityColors.tavikBrownGray,
    textAlign: "center",
  },
});

export default toolScreen(ToolAlertsPage);
