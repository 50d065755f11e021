/*
 * Lists the update times of the rankings in a sheet, as one bulleted line for each period.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useSheetBackground } from "@/components/common/sheets/useSheetBackground";

const TIMES = ["일간 : 매일 밤 12시", "주간 : 매주 금요일 밤 12시", "월간 : 매월 말일 밤 12시"];
/**
 * Appended after `TIMES` only when `showLiveRankingText` is set; by default the sheet has three
 * lines. Each text is also its key, so no two may be equal.
 */
const LIVE = "실시간 : 매일 밤 12시마다 3시간 간격으로 갱신";

/** When rankings are counted anew. */
export function RankingUpdateInfoBottomSheet({ showLiveRankingText = false }) {
  useSheetBackground("popover");
  return (
    <VStack bgColor="popover" pt={40} ph={20} pb={30} gap={12}>
      <Typo size="lg" weight="semibold" role="heading">
        인기랭킹 업데이트 시간
      </Typo>
      <VStack gap={3}>
        {[...TIMES, ...(showLiveRankingText ? [LIVE] : [])].map((text) => (
          <Typo key={text} size="md" weight="medium">{`• ${text}`}</Typo>
        ))}
      </VStack>
    </VStack>
  );
}
