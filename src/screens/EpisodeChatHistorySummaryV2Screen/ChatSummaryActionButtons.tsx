/*
 * Draws the row of buttons under the long-term memories and logs impressions and clicks for two of
 * them, add and edit. Each of these has its own tracking hook, which starts and ends impressions
 * in an effect and hands back a click logger. Both kinds of event read the same ref of impression
 * ids, which ties a click to the impression before it. In edit mode the row turns into cancel and
 * delete, which log nothing here.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Analytics } from "@/services/analytics/Analytics";
import { useViewImpressionTracking } from "@/services/analytics/impressions";

type Props = {
  eventProperties: Record<string, string>;
  isCreatable: boolean;
  isEditing: boolean;
  isEmpty: boolean;
  selectedCount: number;
  onPressAdd: () => void;
  onPressCancelEdit: () => void;
  onPressDelete: () => void;
  onPressEdit: () => void;
};

/** Logs an impression after one second; clicks carry its id. */
function useButtonEvents(
  name: "add" | "edit",
  {
    isShown,
    isEmpty,
    eventProperties,
  }: { isShown: boolean; isEmpty: boolean; eventProperties: Record<string, string> },
) {
  const { startTracking, reset, impIdsRef } = useViewImpressionTracking();
  // The id is looked up at the moment of logging, not at render; while the ref is still empty,
  // imp_id goes out as null.
  const log = (kind: "imp" | "click") =>
    Analytics.logEvent(`${kind}_chat_history_summary_${name}_btn`, {
      ...eventProperties,
      imp_id: impIdsRef.current.at(-1) ?? null,
      is_for_funnel: false,
    });
  // Reads the latest properties when it fires, so a new eventProperties object on each render
  // doesn't restart the tracking.
  const logImpression = useEffectEvent(() => log("imp"));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of `isEmpty` starts a new impression
  useEffect(() => {
    if (!isShown) return;
    startTracking(() => logImpression());
    // Runs when the button is hidden, when isEmpty flips and on unmount, before any new tracking
    // starts.
    return reset;
  }, [isShown, isEmpty, startTracking, reset]);
  return () => log("click");
}

/** Buttons below the long-term memories: edit and add, or cancel and delete. */
export function ChatSummaryActionButtons({
  eventProperties,
  isCreatable,
  isEditing,
  isEmpty,
  selectedCount,
  onPressAdd,
  onPressCancelEdit,
  onPressDelete,
  onPressEdit,
}: Props) {
  const isShown = useIsFocused() && !isEditing;
  const logAdd = useButtonEvents("add", { isShown, isEmpty, eventProperties });
  // An empty list has no edit button, so it must not count an impression for it either.
  const logEdit = useButtonEvents("edit", { isShown: isShown && !isEmpty, isEmpty, eventProperties });

  if (isEditing)
    return (
      <HStack gap={8} ph={20} pv={12}>
        <Button flex={1} variant="secondary" label="취소" onPress={onPressCancelEdit} />
        <Button flex={1} label="삭제" disabled={!selectedCount} onPress={onPressDelete} />
      </HStack>
    );
  return (
    <HStack gap={8} ph={20} pv={12}>
      {isEmpty ? null : (
        <Button
          flex={1}
          variant="secondary"
          label="편집"
          onPress={() => {
            logEdit();
            onPressEdit();
          }}
        />
      )}
      <Button
        flex={1}
        label="추가"
        disabled={!isCreatable}
        onPress={() => {
          logAdd();
          onPressAdd();
        }}
      />
    </HStack>
  );
}
