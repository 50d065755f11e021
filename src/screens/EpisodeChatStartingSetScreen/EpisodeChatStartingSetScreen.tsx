/*
 * Lists the starting sets of a story and opens a new chat room with the one chosen. The sets and
 * the current choice arrive as route params, so nothing is fetched here. A press on a row only
 * asks for confirmation; the room is opened from the dialog's primary action.
 */
import { FlatList, StyleSheet } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { Dialog } from "@/components/common/popups/Dialog";
import { useEpisodeChatNavigation } from "@/features/storyChat/useEpisodeChatNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/**
 * `flexShrink` lets a long name wrap within the row beside the badge.
 */
const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 20, paddingBottom: 24 },
  set: { borderWidth: 1, borderRadius: 12 },
  name: { flexShrink: 1 },
});

/** Selects a starting set. Each opens a new room; the current one stays unchanged. */
export default function EpisodeChatStartingSetScreen() {
  // `currentBaseSetId` only marks a row, while `chatProfileId` is carried over so that the new
  // room is opened with the same profile.
  const { characterId, chatProfileId, currentBaseSetId, startingSets } =
    useRootRoute<"EpisodeChatStartingSetScreen">().params;
  const { colors } = useColors();
  const openEpisodeChat = useEpisodeChatNavigation();

  // Cancelling leaves everything as it is, since only the primary action has a handler.
  function confirmStart(baseSetId: string) {
    void Dialog.show({
      title: "채팅방 시작 설정 변경",
      description: "해당 시작 설정으로 변경하시겠어요?\n새로운 채팅방으로 이동돼요.",
      primaryActionLabel: "변경하기",
      secondaryActionLabel: "취소",
      onPressPrimaryAction() {
        // `isNewChat` is set even for the current set, whose row can be pressed like the others.
        const room = { baseSetId, characterId, chatProfileId, funnelId: "undefined", isNewChat: true };
        openEpisodeChat(room);
      },
    });
  }

  return (
    <ScreenLayout>
      <TopNavigation back />
      <FlatList
        data={startingSets}
        keyExtractor={({ baseSetId }) => baseSetId}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <Typo accessibilityRole="header" size="2xl" weight="semibold" pv={8}>
            시작 설정
          </Typo>
        }
        renderItem={({ item: { baseSetId, name } }) => {
          // Other rows keep a transparent border of the same width, so the marked row has the same
          // size as its neighbours.
          const isCurrent = baseSetId === currentBaseSetId;
          return (
            <HStack.Pressable
              accessibilityRole="button"
              onPress={() => confirmStart(baseSetId)}
              alignItems="center"
              gap={8}
              p={16}
              bgColor="accent"
              style={[styles.set, { borderColor: isCurrent ? colors.lineGray1 : "transparent" }]}
            >
              {isCurrent && <Badge label="현재" type="primary" size="medium" />}
              <Typo weight="medium" style={styles.name}>
                {name}
              </Typo>
            </HStack.Pressable>
          );
        }}
      />
    </ScreenLayout>
  );
}
