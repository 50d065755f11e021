/*
 * Shows a sheet with one detail card per stat, and gives the hooks that open it and report its
 * use. A tap runs the opener, which reads the latest snapshots from the shared store, falls back
 * to the bare parameters when there are none, shows the sheet and then logs the tap. Snapshots and
 * parameters are matched by index alone, so both lists have to keep the same order. The time the
 * sheet stays mounted is reported as well.
 */
import { useEffect } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import { useVelvikBottomSheet } from "@/components/common/sheets/VelvikBottomSheet";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { ChatStat, ParameterSnapshot } from "@/features/storyChat/records";
import { useSnapshots } from "@/features/storyChat/snapshots";
import { Analytics } from "@/services/analytics/Analytics";
import { SnapshotDetail, toStatItem } from "./SnapshotDetail";

type Props = {
  /** One for each parameter, in the same order. */
  snapshots: ParameterSnapshot[];
  parameters: ChatStat[];
};

/** Space below the last card on devices without a bottom inset. */
const MIN_BOTTOM_PADDING = 12;

function SnapshotDetailsBottomSheet({ snapshots, parameters }: Props) {
  const statCount = snapshots.length;
  // The cleanup does the logging, so the duration is sent on unmount, and also if the number of
  // stats changes, which starts a new measurement. Whole seconds are rounded down: 12.9 s is sent
  // as 12.
  useEffect(() => {
    const openedAt = Date.now();
    return () =>
      Analytics.logEvent("process_stat_list_duration", {
        duration: Math.floor((Date.now() - openedAt) / 1000),
        feature_name: "character",
        service_detail: "chat",
        stat_count: statCount,
      });
  }, [statCount]);

  return (
    <VStack gap={16} ph={20} pb={SheetStyle.normal.pb + MIN_BOTTOM_PADDING}>
      <Typo size="xl" weight="semibold" accessibilityRole="header">
        스탯 목록
      </Typo>
      <VStack gap={12}>
        {snapshots.map((snapshot, index) => {
          // A snapshot without a parameter at its index gets no card.
          const parameter = parameters[index];
          return parameter && <SnapshotDetail key={index} snapshot={snapshot} parameter={parameter} />;
        })}
      </VStack>
    </VStack>
  );
}

/** Analytics events of the stats. */
export function useStatEvents() {
  const { chatId, characterInfo } = useEpisodeChatDataState();
  // The event's own properties are spread last, so they win over a shared one of the same name.
  const log = (name: string, properties: object) =>
    Analytics.logEvent(name, {
      character_genre: characterInfo.characterGenre,
      character_id: characterInfo.characterId,
      character_name: characterInfo.characterName,
      character_target: characterInfo.characterTarget,
      is_adult: characterInfo.isAdult,
      chat_id: chatId,
      feature_name: "character",
      service_detail: "chat",
      ...properties,
    });

  return {
    logClickStatBar: (statCount: number) => log("click_chat_stat_bar", { stat_count: statCount }),

    logStatSeen({ name, value }: ParameterSnapshot, index: number, parameters: ChatStat[]) {
      const parameter = parameters[index];
      // Without its parameter the level flag can't be worked out, so nothing is logged.
      if (!parameter) return;
      log("imp_chat_stat_item", {
        current_value: value,
        index: index + 1,
        is_level: (parameter.levelNames?.length ?? 0) > 1,
        stat_count: parameters.length,
        stat_name: name,
      });
    },
  };
}

/** Opens the list of all stats. */
export function useOpenStatDetails(parameters: ChatStat[]) {
  const { show } = useVelvikBottomSheet();
  // Window height less the top inset caps the sheet's dynamic height: 800 with an inset of 50
  // gives 750.
  const { height } = useWindowFrame();
  const { top } = useSafeAreaInsets();
  const { logClickStatBar } = useStatEvents();

  return function openStatDetails() {
    // Read at the tap rather than subscribed to, so store changes don't render the caller again.
    const { snapshots } = useSnapshots.getState().snapshotsInfo;
    show({
      Component: (
        <SnapshotDetailsBottomSheet
          parameters={parameters}
          snapshots={snapshots ?? parameters.map(toStatItem)}
        />
      ),
      bottomSheetModalProps: {
        snapPoints: ["90%"],
        enableDynamicSizing: true,
        maxDynamicContentSize: height - top,
        accessibilityLabel: "스탯 목록",
      },
    });
    logClickStatBar(snapshots?.length ?? 0);
  };
}
