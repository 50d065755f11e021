/*
 * Draws placeholder bars for the keyword banner: two lines for the heading and its description,
 * then a row of short ones for keywords.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { Bone } from "@/components/story/skeletons/Bone";

/**
 * The array sets how many keyword bars appear; its values are only keys.
 */
const KEYWORDS = [0, 1, 2, 3, 4, 5];

export const TasteKeywordBannerSkeleton = () => (
  <VStack ph={PADDING_HORIZONTAL} pv={20} gap={14}>
    <VStack gap={8}>
      <Bone width={250} height={16} radius={6} />
      <Bone width={132} height={16} radius={6} />
    </VStack>
    <HStack gap={8}>
      {KEYWORDS.map((keyword) => (
        <Bone key={keyword} width={40} height={16} radius={6} />
      ))}
    </HStack>
  </VStack>
);
