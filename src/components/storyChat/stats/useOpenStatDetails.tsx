/*
 * Gives a handler that shows the stat sheet and then logs the tap. Sizes come from the window and
 * the safe area, the contents from the snapshot store.
 */
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { useVelvikBottomSheet } from "@/components/common/sheets/VelvikBottomSheet";
import type { ChatStat } from "@/features/storyChat/records";
import { useSnapshots } from "@/features/storyChat/snapshots";
import { SnapshotDetailsBottomSheet } from "./SnapshotDetailsBottomSheet";
import { toStatItem } from "./toStatItem";
import { useStatEvents } from "./useStatEvents";

/** Opens the list of all stats as they stand at that moment. */
export function useOpenStatDetails(parameters: ChatStat[]) {
  const { show } = useVelvikBottomSheet();
  const { height } = useWindowFrame();
  const { top } = useSafeAreaInsets();
  const { logClickStatBar } = useStatEvents();

  return function openStatDetails() {
    // Taken from the store when tapped, so a handler made earlier still shows the current values.
    // If it is null, each parameter is turned into an unchanged snapshot.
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
    // Counts stored snapshots, so it is 0 when the sheet was built from the parameters.
    logClickStatBar(snapshots?.length ?? 0);
  };
}
