/*
 * Supplies the hint button with its state and press action, and logs what the reader does with the
 * hint. The newest hint comes from a query, and the id last opened in each chat from a store;
 * comparing the two tells whether the hint is new. An impression is logged when the button
 * appears, and its id is then attached to the clicks that follow.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { EndingHintBottomSheet, type HintAction } from "@/components/endings/EndingHintBottomSheet";
import { getStoryProperties } from "@/features/storyChat/analytics/roomEvents";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useDismissHint, useGetLatestHint, useOpenedHintStore } from "@/features/storyChat/hints";
import { uuid } from "@/lib/uuid";
import { Analytics } from "@/services/analytics/Analytics";

/** State of the button for the newest ending hint. */
export function useEndingHint({ isButtonShown }: { isButtonShown: boolean }) {
  const room = useEpisodeChatDataState();
  const { chatId, hasEnding } = room;
  // Rooms without an ending don't enable the query.
  const { data: hint } = useGetLatestHint({ chatId, enabled: hasEnding });
  const { mutate: dismissHint } = useDismissHint({ chatId });
  const { show } = useCustomScreenTrueSheet();
  const openHint = useOpenedHintStore((state) => state.openHint);
  const openedHintId = useOpenedHintStore(({ openedHints }) => openedHints[chatId]);
  // A ref, since a new id must not redraw the button. It is null until the first impression.
  const impressionId = useRef<string | null>(null);

  // Two story properties are dropped before logging. `more` is spread last, so it can replace a
  // field above it.
  const log = (name: string, more?: object) => {
    const { visibility: _visibility, character_category: _category, ...story } = getStoryProperties(room);
    Analytics.logEvent(name, {
      ...story,
      chat_id: chatId,
      feature_name: "story_ending",
      imp_id: impressionId.current,
      is_for_funnel: false,
      ...more,
    });
  };

  const hintId = hint?._id;
  // The id must be renewed before `log`, which reads it from the ref. As an effect event it sees
  // the current room without making the effect run again when the room changes.
  const logImpression = useEffectEvent(() => {
    impressionId.current = uuid();
    log("imp_story_ending_hint");
  });
  useEffect(() => {
    if (hintId && isButtonShown) logImpression();
  }, [hintId, isButtonShown]);

  const logClickHintAction = (action: HintAction) => log("click_story_ending_hint", { action_type: action });

  return {
    exists: Boolean(hintId),
    hasNew: hintId !== openedHintId,
    // Without a loaded hint a press does nothing.
    onPress() {
      if (!hint || !hintId) return;
      openHint(chatId, hintId);
      void show({
        Component: (
          <EndingHintBottomSheet
            chatId={chatId}
            hint={hint}
            onAction={logClickHintAction}
            onDismissHint={() => dismissHint(hintId)}
          />
        ),
        trueSheetProps: {
          grabber: false,
          accessibilityLabel: "엔딩 힌트",
          // Tied to the sheet's dismissal, so "close" can follow another action logged from inside
          // the sheet.
          onDidDismiss: () => logClickHintAction("close"),
        },
      });
    },
  };
}
