/*
 * Stands in for the whole section of open parties before its first data, with bones for the header
 * and the filter above the list skeleton.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { HOME_SECTION_HEADER_HEIGHT } from "@/components/common/layouts/measures";
import { Bone } from "@/components/story/CardSkeletons";
import { PartyChatNowSectionListSkeleton } from "./PartyChatNowSectionListSkeleton";
import { PARTY_CHAT_NOW_SECTION_HEIGHT } from "./sizes";

/**
 * Without the header the parts take 24 + 16 + 34 + 8 + 380 + 24 = 486 of the 514 points, which
 * leaves 28 for the header.
 */
export const PartyChatNowSectionSkeleton = () => (
  <VStack aria-hidden height={PARTY_CHAT_NOW_SECTION_HEIGHT} pv={24} ph={20}>
    <HStack height={HOME_SECTION_HEADER_HEIGHT} mb={16} gap={8} alignItems="center">
      <Bone width={24} height={24} radius={5} />
      <Bone width={100} height={20} radius={4} />
    </HStack>
    <HStack gap={6} mb={8}>
      <Bone width={34} height={34} radius={17} />
      <Bone width={102} height={34} radius={17} />
    </HStack>
    <PartyChatNowSectionListSkeleton />
  </VStack>
);
