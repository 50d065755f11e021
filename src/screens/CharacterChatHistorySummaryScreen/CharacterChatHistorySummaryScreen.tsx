/*
 * Shows the summary text of one chat under a fixed heading, with a button that goes back. The
 * route's params give the chat, the character's id and name for the view event, and a flag for
 * news in the summary. Summary picks what stands in the panel, while the screen itself logs the
 * view and, if the flag is set, marks the summary as read.
 */
import { useEffect, useEffectEvent } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import Markdown from "@/components/common/markdown/Markdown";
import { useGetCharacterChatSummaries } from "@/features/characterChat/queries";
import { usePostCharacterChatSummaryReadStatus } from "@/features/characterChat/roomMutations";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/**
 * The panel's hidden overflow clips scrolled text to its rounded corners.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 20, paddingVertical: 24 },
  panel: { flex: 1, marginVertical: 24, borderRadius: 5, overflow: "hidden" },
  empty: { flex: 1, alignItems: "center", justifyContent: "center" },
  summary: { paddingHorizontal: 16, paddingVertical: 11 },
  bar: { paddingHorizontal: 20, paddingVertical: 8 },
});

/**
 * The order of the checks matters: loading comes first, then failure, and only then the text, so a
 * failed request shows the retry even if a summary is at hand.
 */
function Summary({ chatId }: { chatId: string }) {
  const { summary, isLoading, hasFailed, refetch } = useGetCharacterChatSummaries(chatId);
  if (isLoading) return <ListLoading />;
  if (hasFailed) return <ListFailure title="요약 메모리를 불러오지 못했어요" onRetry={refetch} />;
  if (summary)
    return (
      <ScrollView contentContainerStyle={styles.summary}>
        <Markdown contents={summary} />
      </ScrollView>
    );
  // Reached once nothing loads and nothing has failed, but the summary is empty or missing.
  return (
    <View style={styles.empty}>
      <Typo leading="paragraph" fontColor="lineGray1" textAlign="center">
        {"요약 메모리가 추가되려면\n더 많은 메세지가 필요해요."}
      </Typo>
    </View>
  );
}

/** The summary that a character remembers of a chat, read-only. */
export default function CharacterChatHistorySummaryScreen() {
  const {
    chatId,
    character,
    isSummaryUpdated = false,
  } = useRootRoute<"CharacterChatHistorySummaryScreen">().params;
  const navigation = useRootNavigation();
  const { colors } = useColors();
  // The same query as in Summary, read here only for the event's use_history_summary.
  const { summary } = useGetCharacterChatSummaries(chatId);
  const { mutate: markAsRead } = usePostCharacterChatSummaryReadStatus();

  const hasSummary = summary !== "";
  // The effect depends on the character's id and name, not on the object, so a new object with
  // equal values doesn't log the view again.
  useEffect(() => {
    Analytics.logEvent("view_chat_history_summary_page", {
      character_id: character.id,
      character_name: character.name,
      chat_id: chatId,
      feature_name: "single_character",
      service_detail: "chat",
      use_history_summary: hasSummary,
    });
  }, [character.id, character.name, chatId, hasSummary]);

  // Keeps the mutation out of the effect's dependencies: a new function from the hook can't send
  // the request a second time.
  const read = useEffectEvent(markAsRead);
  useEffect(() => {
    // Doesn't wait for the summary to load. Without the flag in the params no request is sent.
    if (chatId && isSummaryUpdated) read({ chatId });
  }, [chatId, isSummaryUpdated]);

  return (
    <KeyboardScreenLayout
      StickyBottomComponent={
        <View style={styles.bar}>
          <Button label="확인" size="large" onPress={navigation.goBack} />
        </View>
      }
    >
      <TopNavigation back />
      <View style={styles.page}>
        <Typo size="xl" weight="semibold" role="heading">
          요약 메모리
        </Typo>
        <View style={{ height: 8 }} />
        <Typo weight="medium" leading="paragraph" fontColor="lineGray1">
          과거 대화 내역 중 캐릭터의 기억에 요약되어 들어간 내용을 볼 수 있어요.
        </Typo>
        <View style={[styles.panel, { backgroundColor: colors.accent }]}>
          <Summary chatId={chatId} />
        </View>
      </View>
    </KeyboardScreenLayout>
  );
}
