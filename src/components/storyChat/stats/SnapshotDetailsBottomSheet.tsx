import { useEffect } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import type { ChatStat, ParameterSnapshot } from "@/features/storyChat/records";
import { Analytics } from "@/services/analytics/Analytics";
import { SnapshotDetail } from "./SnapshotDetail";

type Props = {
  /** One for each parameter, in the same order. */
  snapshots: ParameterSnapshot[];
  parameters: ChatStat[];
};

/** Windows without a bottom area of their own would leave the last card at the very edge. */
const LEAST_BOTTOM = 12;

/** Every stat with its whole scale and its levels. */
export function SnapshotDetailsBottomSheet({ snapshots, parameters }: Props) {
  const statCount = snapshots.length;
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
    <VStack gap={16} ph={20} pb={SheetStyle.normal.pb + LEAST_BOTTOM}>
      <Typo size="xl" weight="semibold" accessibilityRole="header">
        스탯 목록
      </Typo>
      <VStack gap={12}>
        {snapshots.map((snapshot, index) => {
          const parameter = parameters[index];
          return parameter && <SnapshotDetail key={index} snapshot={snapshot} parameter={parameter} />;
        })}
      </VStack>
    </VStack>
  );
}
