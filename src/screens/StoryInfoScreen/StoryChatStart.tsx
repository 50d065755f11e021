/*
 * Offers the ways into a chat from a story's page: continuing the latest one, starting a new one
 * or setting up a party. The bar decides between the first two from `recentChatId`, and both go
 * through the same navigation function with different arguments. The party button passes a gate
 * and then two checks before it opens the form. A tooltip introduces that button until the user
 * has seen it once.
 */
import Users from "lucide-react-native/icons/users";
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Tooltip } from "@/components/common/menus/Tooltip";
import { useToast } from "@/components/common/popups/useToast";
import { ChatStartBar } from "@/components/content/ChatStartBar";
import { usePartyChatTooltipStore } from "@/features/partyChat/preferences";
import { useCheckPartyChatSanction } from "@/features/partyChat/useCheckPartyChatSanction";
import { useGateAction } from "@/features/session/useGateAction";
import { useEpisodeChatNavigation } from "@/features/storyChat/useEpisodeChatNavigation";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/**
 * Half of it is the corner radius, so 48 gives 24 and the button is a circle.
 */
const BUTTON_SIZE = 48;

const partyButtonStyles = StyleSheet.create({
  button: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderRadius: BUTTON_SIZE / 2,
    alignItems: "center",
    justifyContent: "center",
  },
});

const PartyChatButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="파티챗 만들기"
    onPress={onPress}
    style={[partyButtonStyles.button, { backgroundColor: useColors().colors.accent }]}
  >
    <ThemedIcon width={24}>
      <Users />
    </ThemedIcon>
  </Pressable>
);

type Props = {
  storyId: string;
  /** Adult and private stories can't be played in parties. */
  isWithoutParties: boolean;
  /**
   * Applies to a new chat and to a party. Continuing doesn't pass it on, nor `chatProfileId`; that
   * call names the existing chat instead.
   */
  baseSetId?: string;
  chatProfileId?: string;
  funnelId?: string;
  /** The user's latest chat with this story. */
  recentChatId?: string;
  /** Shows a spinner until the recent chat is known, so that a tap doesn't create a second one. */
  isLookingUp: boolean;
};

const styles = StyleSheet.create({
  tooltip: { position: "absolute", left: 20, bottom: "100%", marginBottom: 4 },
});

/** Bottom bar that continues the recent chat, starts a new one or creates a party. */
export function StoryChatStart({
  storyId,
  isWithoutParties,
  baseSetId,
  chatProfileId,
  funnelId,
  recentChatId,
  isLookingUp,
}: Props) {
  const navigation = useRootNavigation();
  const openChat = useEpisodeChatNavigation();
  const { gateAction } = useGateAction();
  const toast = useToast();
  const checkSanction = useCheckPartyChatSanction();
  const { hasSeenTooltip, setHasSeenTooltip } = usePartyChatTooltipStore();
  // Only the value from the first render counts. The effect below marks the tooltip as seen at
  // once, yet this state keeps it open for the current visit; reading the store directly would
  // hide it immediately.
  const [isTooltipVisible, setIsTooltipVisible] = useState(!hasSeenTooltip);
  useEffect(() => setHasSeenTooltip(), [setHasSeenTooltip]);

  // The checks run from cheap to costly: the story's own flag is answered with a toast before the
  // sanction check is awaited. The tooltip closes first, so it is gone whichever way the press
  // ends.
  const openParty = gateAction(async () => {
    setIsTooltipVisible(false);
    if (isWithoutParties) return toast({ title: "파티챗을 할 수 없는 스토리예요" });
    // A truthy result stops here without any message from this component.
    if (await checkSanction()) return;
    navigation.navigate("PartyChatManagerFormScreen", { characterId: storyId, baseSetId, funnelId });
  });
  // Only `undefined` means that there is no recent chat. `onContinue` can then rely on
  // `recentChatId` being the chat to open.
  return (
    <ChatStartBar
      hasRecentChat={recentChatId !== undefined}
      isLookingUp={isLookingUp}
      onStart={() => openChat({ characterId: storyId, baseSetId, chatProfileId, funnelId })}
      onContinue={() => openChat({ characterId: storyId, chatId: recentChatId, funnelId })}
    >
      <PartyChatButton onPress={() => void openParty()} />
      {isTooltipVisible && (
        <Tooltip
          content="친구들과 함께 플레이해 보세요"
          position="bottom-left"
          onClose={() => setIsTooltipVisible(false)}
          containerStyle={styles.tooltip}
        />
      )}
    </ChatStartBar>
  );
}
