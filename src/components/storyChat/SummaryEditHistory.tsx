/*
 * Lets the user look at earlier versions of a room's summary memory in a bottom sheet. The button
 * keeps a query for the room's history; a press takes the loaded data or fetches it, tells the
 * caller whether there is any, and then shows either a toast or the sheet. The sheet lists
 * collapsible cards, leaving out the first entry because that is the current version. The heading
 * for the summary itself is exported separately.
 */
import { useQuery } from "@tanstack/react-query";
import dayjs from "dayjs";
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import History from "lucide-react-native/icons/history";
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import {
  BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM,
  useSafeBottomInset,
} from "@/components/common/layouts/layout";
import { useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { SheetScrollView } from "@/components/common/sheets/SheetScrollView";
import { chatQueryKeys } from "@/features/storyChat/queries";
import type { ChatSummaryV1 } from "@/features/storyChat/records";
import { Analytics } from "@/services/analytics/Analytics";

/** Long texts are rendered after the sheet has begun to open. */
const TEXT_DELAY_MS = 100;

/**
 * A closed card is cut off at 176 by its height limit and hidden overflow; the whole summary is
 * rendered in either state.
 */
const itemStyles = StyleSheet.create({ card: { overflow: "hidden" }, closed: { maxHeight: 176 } });

/** An earlier version of a room's summary; collapsed, it shows only its beginning. */
function EditHistoryItem({ editHistory: { createdAt, summary } }: { editHistory: ChatSummaryV1 }) {
  // Each card keeps its own state, so opening one leaves the others as they are.
  const [isOpen, setIsOpen] = useState(false);
  const [isTextReady, setIsTextReady] = useState(false);
  // Counts from the card's mount. Until then only the time row is shown; closing the sheet earlier
  // cancels the timer.
  useEffect(() => {
    const timer = setTimeout(() => setIsTextReady(true), TEXT_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  // Shown in the device's time zone, and also used as the spoken label of the row that toggles the
  // card.
  const time = dayjs(createdAt).format("YYYY-MM-DD HH:mm");
  return (
    <VStack bgColor="accent" borderRadius={12} style={[itemStyles.card, !isOpen && itemStyles.closed]}>
      <HStack.Pressable
        accessibilityRole="button"
        accessibilityLabel={time}
        aria-expanded={isOpen}
        alignItems="center"
        justifyContent="space-between"
        p={16}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Typo weight="semibold">{time}</Typo>
        <ThemedIcon color="lineGray2" width={24}>
          {isOpen ? <ChevronUp /> : <ChevronDown />}
        </ThemedIcon>
      </HStack.Pressable>
      {isTextReady ? (
        <Typo selectable leading="paragraph" fontColor="lineGray1" ph={16} pb={16}>
          {summary}
        </Typo>
      ) : null}
    </VStack>
  );
}

type SummaryEditHistoryProps = {
  /** Newest first, including the current version. */
  editHistories: ChatSummaryV1[];
  characterId: string;
  characterName: string;
  chatId: string;
};

/**
 * The limit applies to the scroll area, so longer histories scroll inside the sheet.
 */
const listStyles = StyleSheet.create({
  scroll: { maxHeight: 800 },
  content: { gap: 12, paddingHorizontal: 20, paddingTop: 36 },
});

/**
 * Depends on the order of the entries: from versions 4, 3, 2, 1 it drops 4 and lists 3, 2, 1. How
 * many appear is decided by the query's result, not here.
 */
function SummaryEditHistory({ editHistories, characterId, characterName, chatId }: SummaryEditHistoryProps) {
  // Added to the bottom padding so that the last card can be scrolled clear of the system area.
  const { bottom } = useSafeBottomInset();
  // Logs one exposure when the sheet content mounts, and another only if the room or character
  // changes.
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
      style={listStyles.scroll}
      contentContainerStyle={[
        listStyles.content,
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

type SummaryHistoryButtonProps = {
  chatId: string;
  characterId: string;
  characterName: string;
  /**
   * Called once the history is known, before the toast or the sheet appears; false means there
   * were no entries.
   */
  onPress?: (hasHistory: boolean) => void;
};

/** Opens the earlier versions of a room's summary. */
export function SummaryHistoryButton({ onPress, ...room }: SummaryHistoryButtonProps) {
  const { show } = useCustomScreenTrueSheet();
  const toast = useToast();
  // Starts with the button rather than the press, so the history is often there by the time it is
  // needed.
  const { data, refetch } = useQuery(chatQueryKeys.getChatRoomSummaryV1EditHistory(room.chatId));

  // A refetch that fails resolves without data by default, so it falls through to the empty list
  // and ends in the toast like a room without history. The sheet receives the entries as they were
  // at the press and doesn't follow later query updates.
  async function open() {
    // The history may not be loaded yet.
    const { summaries = [] } = data ?? (await refetch()).data ?? {};
    onPress?.(summaries.length > 0);
    if (!summaries.length) return toast({ title: "메모리 수정 기록이 없어요" });
    // Nothing here waits for the sheet, so open() finishes while it is still on screen.
    void show({
      Component: <SummaryEditHistory editHistories={summaries} {...room} />,
      trueSheetProps: { detents: [0.97], accessibilityLabel: "버전 기록" },
    });
  }

  return (
    <HStack.Pressable
      accessibilityRole="button"
      hitSlop={8}
      alignItems="center"
      gap={4}
      ph={10}
      pv={6}
      bgColor="accent"
      borderRadius={16}
      onPress={() => void open()}
    >
      <ThemedIcon width={14} color="lineGray1">
        <History />
      </ThemedIcon>
      <Typo size="xs" weight="medium" fontColor="lineGray1">
        버전 기록
      </Typo>
    </HStack.Pressable>
  );
}

/**
 * The subtitle is a string expression because \n written as plain JSX text would not break the
 * line.
 */
export const SummaryHeading = () => (
  <VStack gap={8} pv={12}>
    <Typo accessibilityRole="header" size="2xl" weight="semibold">
      요약 메모리
    </Typo>
    <Typo size="sm" leading="paragraph" fontColor="lineGray2">
      {"과거 내역 중 AI의 메모리에 요약되어\n들어간 내용을 볼 수 있어요"}
    </Typo>
  </VStack>
);
