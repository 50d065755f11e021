/*
 * Lays out the scrollable content of the version sheet: a title, a hint and a card for each
 * earlier summary. It expects the list ready and in order from its caller and fetches nothing
 * itself. Being shown is logged as an event.
 */
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import {
  BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM,
  useSafeBottomInset,
} from "@/components/common/layouts/layout";
import { SheetScrollView } from "@/components/common/sheets/SheetScrollView";
import type { ChatSummaryV1 } from "@/features/storyChat/records";
import { Analytics } from "@/services/analytics/Analytics";
import { EditHistoryItem } from "./EditHistoryItem";

/**
 * The order matters: the first entry is taken as the one in force and left out of the cards, so a
 * list sorted the other way would hide the oldest version instead. With four entries, the cards
 * show the second to the fourth.
 */
type Props = {
  /** Newest first, the memory in force included. */
  editHistories: ChatSummaryV1[];
  characterId: string;
  characterName: string;
  chatId: string;
};

const styles = StyleSheet.create({
  scroll: { maxHeight: 800 },
  content: { gap: 12, paddingHorizontal: 20, paddingTop: 36 },
});

/** What a room's memory said before. */
export function SummaryEditHistory({ editHistories, characterId, characterName, chatId }: Props) {
  const { bottom } = useSafeBottomInset();
  // Logs once when the sheet content mounts, and again only if one of the three values changes; a
  // new editHistories array alone does not log a second time.
  useEffect(() => {
    Analytics.logEvent("expose_chat_history_summary_version", {
      character_id: characterId,
      character_name: characterName,
      chat_id: chatId,
      feature_name: "",
      service_detail: "chat",
    });
  }, [characterId, characterName, chatId]);
  return (
    <SheetScrollView
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      style={styles.scroll}
      contentContainerStyle={[
        styles.content,
        { paddingBottom: bottom + BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM },
      ]}
    >
      <Typo accessibilityRole="header" size="xl" weight="semibold">
        버전 기록
      </Typo>
      <Typo size="sm" fontColor="lineGray2" pb={8}>
        가장 최근에 업데이트된 기록 3개를 보여드려요
      </Typo>
      {editHistories.slice(1).map((each) => (
        <EditHistoryItem key={each._id} editHistory={each} />
      ))}
    </SheetScrollView>
  );
}
