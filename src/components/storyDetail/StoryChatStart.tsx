/*
 * Draws the bar that starts play from a story's page. Its buttons depend on whether the reader
 * already has a room: with one, they can begin anew or go on in it; without, there is a single
 * start button. The party button stands beside them in both cases, with a tooltip above the bar
 * until that has been marked as seen.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Tooltip } from "@/components/common/menus/Tooltip";
import { useEpisodeChatNavigation } from "@/features/chat/useEpisodeChatNavigation";
import { useCheckPartyChatSanction } from "@/features/partyChat/useCheckPartyChatSanction";
import { usePartyChatTooltipStore } from "@/features/partyChat/usePartyChatTooltipStore";
import { useGateAction } from "@/features/session/useGateAction";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { PartyChatButton } from "./PartyChatButton";

type Props = {
  storyId: string;
  /**
   * The chosen beginning. It goes into a new chat or a party, but not into a room that is being
   * continued, which is opened by its chat id.
   */
  baseSetId?: string;
  chatProfileId?: string;
  funnelId?: string;
  /** The room that the reader has of this story. */
  recentChatId?: string;
  /** Whether there is one isn't known yet: a press would open a second. */
  isLookingUp: boolean;
};

/**
 * The tooltip is placed absolutely with its bottom at 100%, so it floats above the bar and takes
 * no room in the row.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  tooltip: { position: "absolute", left: 20, bottom: "100%", marginBottom: 4 },
});

/** Leads from a story's page into it: on in the reader's room, into a new one, or into a party. */
export function StoryChatStart({
  storyId,
  baseSetId,
  chatProfileId,
  funnelId,
  recentChatId,
  isLookingUp,
}: Props) {
  const { colors } = useColors();
  const navigation = useRootNavigation();
  const openChat = useEpisodeChatNavigation();
  const { gateAction } = useGateAction();
  const isBarredFromParties = useCheckPartyChatSanction();
  const { hasSeenTooltip, setHasSeenTooltip } = usePartyChatTooltipStore();

  const openNewChat = () => openChat({ characterId: storyId, baseSetId, chatProfileId, funnelId });
  // The gate wraps the whole action, so its check comes before any step in here.
  const openParty = gateAction(async () => {
    // Comes before the wait, so the tooltip goes away at the press even if the reader turns out to
    // be barred and no form opens.
    setHasSeenTooltip();
    if (await isBarredFromParties()) return;
    navigation.navigate("PartyChatManagerFormScreen", { characterId: storyId, baseSetId, funnelId });
  });
  // The loading state is on the single start button alone, since a known recentChatId already
  // answers the lookup. "void" marks the promise of openParty as left unawaited on purpose.
  return (
    <View style={[styles.bar, { backgroundColor: colors.card, borderTopColor: colors.border }]}>
      <PartyChatButton onPress={() => void openParty()} />
      {recentChatId ? (
        <>
          <Button label="새로 시작하기" variant="secondary" flex={1} ph={3} onPress={openNewChat} />
          <Button
            label="이어서 대화하기"
            flex={1}
            ph={3}
            onPress={() => openChat({ characterId: storyId, chatId: recentChatId, funnelId })}
          />
        </>
      ) : (
        <Button label="대화 나누기" flex={1} loading={isLookingUp} onPress={openNewChat} />
      )}
      {!hasSeenTooltip && (
        <Tooltip
          content="친구들과 함께 플레이해 보세요"
          position="bottom-left"
          onClose={setHasSeenTooltip}
          containerStyle={styles.tooltip}
        />
      )}
    </View>
  );
}
