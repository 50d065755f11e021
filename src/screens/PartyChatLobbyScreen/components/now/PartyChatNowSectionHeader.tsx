/*
 * Draws the title row of the open parties' section, with an icon before the title and a chevron
 * that calls onPressMore.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import Radio from "lucide-react-native/icons/radio";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { HOME_SECTION_HEADER_HEIGHT } from "@/components/common/layouts/measures";

type Props = { title: string; onPressMore: () => void };

/**
 * The chevron has no text, so the accessibility label is all that a screen reader can announce.
 * Its hitSlop of 10 on both sides widens the 24 point icon to a target of 44.
 */
export const PartyChatNowSectionHeader = ({ title, onPressMore }: Props) => (
  <HStack alignItems="center" justifyContent="space-between" height={HOME_SECTION_HEADER_HEIGHT} mb={16}>
    <HStack alignItems="center" gap={8}>
      <ThemedIcon color="brand" width={24}>
        <Radio />
      </ThemedIcon>
      <Typo size="lg" weight="semibold" role="heading">
        {title}
      </Typo>
    </HStack>
    <ThemedIcon.Pressable
      color="lineGray2"
      width={24}
      hitSlop={10}
      accessibilityRole="button"
      accessibilityLabel="열린 파티챗 모두 보기"
      onPress={onPressMore}
    >
      <ChevronRight />
    </ThemedIcon.Pressable>
  </HStack>
);
