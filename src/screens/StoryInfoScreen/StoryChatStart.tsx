import Users from "lucide-react-native/icons/users";
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Tooltip } from "@/components/common/menus/Tooltip";
import { useToast } from "@/components/common/popups/useToast";
import { ChatStartBar } from "@/components/content/ChatStartBar";
import { useCheckPartyChatSanction } from "@/features/partyChat/useCheckPartyChatSanction";
import { usePartyChatTooltipStore } from "@/features/partyChat/usePartyChatTooltipStore";
import { useGateAction } from "@/features/session/useGateAction";
import { useEpisodeChatNavigation } from "@/features/storyRooms/useEpisodeChatNavigation";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

const SIDE = 48;

const partyButtonStyles = StyleSheet.create({
  button: {
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    alignItems: "center",
    justifyContent: "center",
  },
});

/** Opens a party of its story. */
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
  /** Its party would be closed to everybody. */
  isWithoutParties: boolean;
  baseSetId?: string;
  chatProfileId?: string;
  funnelId?: string;
  /** The room that the reader has of this story. */
  recentChatId?: string;
  /** Whether there is one isn't known yet: a press would open a second. */
  isLookingUp: boolean;
};

const styles = StyleSheet.create({
  tooltip: { position: "absolute", left: 20, bottom: "100%", marginBottom: 4 },
});

/** Leads from a story's page into it: on in the reader's room, into a new one, or into a party. */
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
  const isBarredFromParties = useCheckPartyChatSanction();
  const { hasSeenTooltip, setHasSeenTooltip } = usePartyChatTooltipStore();
  const [isTooltipVisible, setIsTooltipVisible] = useState(!hasSeenTooltip);
  useEffect(() => setHasSeenTooltip(), [setHasSeenTooltip]);

  const openParty = gateAction(async () => {
    setIsTooltipVisible(false);
    if (isWithoutParties) return toast({ title: "파티챗을 할 수 없는 스토리예요" });
    if (await isBarredFromParties()) return;
    navigation.navigate("PartyChatManagerFormScreen", { characterId: storyId, baseSetId, funnelId });
  });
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
