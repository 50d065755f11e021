/*
 * Shows the story's name and creator on the left and its likes in a pill on the right. The left
 * column takes the spare width, so a long name wraps beside the pill, and both sides line up at
 * the bottom. The count goes through formatNumberWithMillion before it is shown.
 */
import Heart from "lucide-react-native/icons/heart";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { CreatorInfo } from "@/components/content/CreatorInfo";
import type { Story } from "@/features/content/records";
import { formatNumberWithMillion } from "@/lib/formatNumber";

/**
 * Without a creator, the name stands alone and the creator's line leaves no gap.
 */
type Props = Pick<Story, "name" | "likeCount"> & Partial<Pick<Story, "creator">>;

export const InvitationStoryInfo = ({ name, likeCount, creator }: Props) => (
  <HStack alignItems="flex-end" justifyContent="space-between" gap={12} ph={12}>
    <VStack flex={1} gap={8}>
      <Typo size="xl" weight="semibold" role="heading">
        {name}
      </Typo>
      {creator && (
        <CreatorInfo
          type="text"
          name={creator.nickname}
          isCertified={creator.isCertifiedCreator}
          showAddressIcon={false}
        />
      )}
    </VStack>
    <HStack alignItems="center" gap={4} ph={8} pv={4} borderRadius={100} bgColor="accent">
      <ThemedIcon width={12}>
        <Heart aria-label="좋아요" />
      </ThemedIcon>
      <Typo size="xs" weight="medium">
        {formatNumberWithMillion(likeCount)}
      </Typo>
    </HStack>
  </HStack>
);
