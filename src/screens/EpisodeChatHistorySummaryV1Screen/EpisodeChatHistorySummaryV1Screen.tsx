/*
 * Shows a chat room's summary as Markdown, or a loading, failure or empty state in the same panel.
 * The room and character come from the route and the text from a query, whose `retry` serves the
 * failure state. The edit button appears only when there is a text, and passes the loaded summary
 * on to the edit screen as a route param.
 */
import { useEffect } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import Markdown from "@/components/common/markdown/Markdown";
import { SummaryHeading, SummaryHistoryButton } from "@/components/storyChat/SummaryEditHistory";
import { useGetChatSummariesV1, useMarkSummaryAsRead } from "@/features/storyChat/memory/memoryV1";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/**
 * `flexGrow` lets short content fill the panel, which the empty message needs to sit in its
 * middle, while longer text still scrolls. `overflow` clips the scrolled text at the rounded
 * corners.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, borderRadius: 12, overflow: "hidden" },
  text: { flexGrow: 1, padding: 16 },
});

/** The summary of older rooms, which have a single one. */
export default function EpisodeChatHistorySummaryV1Screen() {
  const { chatId, characterInfo, isSummaryUpdated } =
    useRootRoute<"EpisodeChatHistorySummaryV1Screen">().params;
  const { characterId, characterName } = characterInfo;
  const navigation = useRootNavigation();
  const { isLoading, summary, hasFailed, retry } = useGetChatSummariesV1(chatId);
  // `isSummaryUpdated` is a route param, so it holds the value from the moment the screen was
  // opened.
  useMarkSummaryAsRead(chatId, isSummaryUpdated);

  // `summary` is a dependency because the event reports whether there is one. The view is
  // therefore logged again when the text changes, for example from empty to filled.
  useEffect(() => {
    Analytics.logEvent("view_chat_history_summary_page", {
      character_id: characterId,
      character_name: characterName,
      chat_id: chatId,
      feature_name: "character",
      service_detail: "chat",
      use_history_summary: summary !== "",
    });
  }, [characterId, characterName, chatId, summary]);

  // The order of the checks matters. An empty `summary` alone can't tell a running or failed
  // request from a room without a summary, so those two cases are ruled out first and the last
  // return can say that more messages are needed. Loading comes before failure, so a retry that
  // reports loading replaces the failure message.
  const renderText = () => {
    if (isLoading) return <ListLoading />;
    if (hasFailed) return <ListFailure title="메모리를 불러오지 못했어요" onRetry={retry} />;
    if (summary) return <Markdown contents={summary} />;
    return (
      <VStack flexGrow={1} alignItems="center" justifyContent="center">
        <Typo textAlign="center" fontColor="lineGray2">
          {"요약 메모리가 추가되려면\n더 많은 메세지가 필요해요."}
        </Typo>
      </VStack>
    );
  };

  // Both footer buttons have `flex={1}`: side by side they share the width, and without a summary
  // the confirm button fills the row alone.
  return (
    <KeyboardScreenLayout
      StickyBottomComponent={
        <HStack gap={8} ph={20} pv={12}>
          {summary ? (
            <Button
              flex={1}
              variant="secondary"
              label="수정"
              onPress={() =>
                navigation.navigate("EpisodeChatHistorySummaryV1EditScreen", {
                  characterId,
                  characterName,
                  chatId,
                  summary,
                })
              }
            />
          ) : null}
          <Button flex={1} label="확인" onPress={navigation.goBack} />
        </HStack>
      }
    >
      <TopNavigation
        back
        RightElement={
          <SummaryHistoryButton
            chatId={chatId}
            characterId={characterId}
            characterName={characterName}
            onPress={(hasHistory) => {
              if (hasHistory) return;
              Analytics.logEvent("expose_chat_history_summary_alert_modal", {
                character_id: characterId,
                character_name: characterName,
                chat_id: chatId,
                feature_name: "",
                service_detail: "chat",
              });
            }}
          />
        }
      />
      <VStack flex={1} ph={20} gap={8}>
        <SummaryHeading />
        <VStack bgColor="accent" style={styles.panel}>
          <ScrollView contentContainerStyle={styles.text}>{renderText()}</ScrollView>
        </VStack>
      </VStack>
    </KeyboardScreenLayout>
  );
}
