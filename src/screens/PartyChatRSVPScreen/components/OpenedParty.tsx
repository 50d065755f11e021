/*
 * Lays out the news that a party is open: headline and card scroll, while the buttons for sharing
 * the link and entering the room stay fixed below. It keeps no state of its own. Handlers and
 * loading flags come from useOpenedParty, which works on the same partyChat that fills the card.
 */
import Link from "lucide-react-native/icons/link";
import { ScrollView, StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { PartyCard } from "./PartyCard";
import { useOpenedParty } from "./useOpenedParty";

type Props = { partyChat: PartyChatInfo; funnelId?: string };

/**
 * Content shorter than the scroll view is stretched by flexGrow and centred in it; taller content
 * scrolls from its top.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, justifyContent: "center", gap: 32, paddingHorizontal: 20, paddingVertical: 20 },
});

export function OpenedParty({ partyChat, funnelId }: Props) {
  // The two flags are separate, so fetching the link does not put the entry button into its
  // loading state.
  const { shareLink, isSharing, enterRoom, isEntering } = useOpenedParty(partyChat, funnelId);
  return (
    <>
      <ScrollView
        style={styles.list}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
      >
        <VStack alignItems="center" gap={12}>
          <VStack alignItems="center">
            <Typo size="xl" weight="bold" fontColor="violet" textAlign="center">
              {partyChat.story.name}
            </Typo>
            <Typo size="xl" weight="bold" textAlign="center" role="heading">
              파티챗이 열렸어요!
            </Typo>
          </VStack>
          <Typo fontColor="lineGray2" textAlign="center">
            {"초대 링크를 공유하고, 친구들과 함께\n파티챗을 시작해 보세요!"}
          </Typo>
        </VStack>
        <PartyCard {...partyChat} />
      </ScrollView>
      <VStack gap={8} ph={20} pv={12}>
        <Button
          fullWidth
          variant="secondary"
          label="초대 링크 복사"
          leftIcon={Link}
          loading={isSharing}
          onPress={shareLink}
        />
        <Button fullWidth variant="brand" label="채팅방 입장하기" loading={isEntering} onPress={enterRoom} />
      </VStack>
    </>
  );
}
