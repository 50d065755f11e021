/*
 * A small button that opens the sheet with earlier summaries of a room. The query runs as soon as
 * the button is mounted, so a press can usually use its data at once and fetches again only if
 * there is none. The outcome is reported to the caller first, then either a toast or the sheet
 * follows.
 */
import { useQuery } from "@tanstack/react-query";
import History from "lucide-react-native/icons/history";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { chatQueryKeys } from "@/features/storyChat/queries";
import { SummaryEditHistory } from "./SummaryEditHistory";

type Props = {
  chatId: string;
  characterId: string;
  characterName: string;
  /** Called with whether there is something to show. */
  onPress?: (hasHistory: boolean) => void;
};

/** Opens the earlier versions of a room's memory. */
export function SummaryHistoryButton({ onPress, ...room }: Props) {
  // The room props are spread from the rest of the props, so the chatId used for the query is also
  // the one passed on to the sheet.
  const { show } = useCustomScreenTrueSheet();
  const toast = useToast();
  const { data, refetch } = useQuery(chatQueryKeys.getChatRoomSummaryV1EditHistory(room.chatId));

  // Existing data is used as it is, even when its list is empty. Only missing data triggers a
  // refetch, whose failure resolves without data instead of throwing, so it ends as an empty list
  // and shows the toast.
  async function open() {
    // Pressed before it was there, or after a failure: the answer decides, not the moment.
    const { summaries = [] } = data ?? (await refetch()).data ?? {};
    onPress?.(summaries.length > 0);
    if (!summaries.length) return toast({ title: "메모리 수정 기록이 없어요" });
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
