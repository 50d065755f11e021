import Settings from "lucide-react-native/icons/sliders-horizontal";
import { IconButton } from "@/components/common/design/IconButton";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import type { HomeTaste } from "@/features/home/records";
import { formatNumberWithCommas } from "@/lib/formatNumber";
import { TasteKeywordStrip } from "./TasteKeywordStrip";

type Props = { taste?: HomeTaste; onPressEditTaste: () => void };

/** How many stories match the reader's taste, and by which keywords. */
export const TasteKeywordBanner = ({ taste, onPressEditTaste }: Props) => (
  <VStack ph={PADDING_HORIZONTAL} pv={20} gap={14}>
    <VStack gap={4}>
      <HStack alignItems="center" justifyContent="space-between">
        <HStack alignItems="center" gap={6}>
          <Typo size="lg" weight="semibold" role="heading">
            내 취향 기반
          </Typo>
          <Typo size="lg" weight="semibold" fontColor="brandStroke">
            {`${formatNumberWithCommas(taste?.matchedCount ?? 0)}개`}
          </Typo>
        </HStack>
        <IconButton
          icon={Settings}
          variant="outline"
          size="small"
          accessibilityLabel="내 취향 설정"
          onPress={onPressEditTaste}
        />
      </HStack>
      <Typo size="sm" fontColor="lineGray2">
        아직 안 만나본 새 작품 위주로 보여드려요
      </Typo>
    </VStack>
    {taste?.tagNames?.length ? (
      <TasteKeywordStrip tagNames={taste.tagNames} onPress={onPressEditTaste} />
    ) : null}
  </VStack>
);
