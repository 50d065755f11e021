/*
 * Draws the heading of the story section: a required mark, a reorder link, a hint that only the
 * author's own stories can be added, and an add button. It keeps no state: both presses go
 * straight to the callbacks, and isDisabled blocks the two together.
 */
import Plus from "lucide-react-native/icons/plus";
import { Button } from "@/components/common/design/Button";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { hitSlop } from "@/components/common/layouts/layout";

type Props = {
  hasStories: boolean;
  isDisabled?: boolean;
  onPressAdd: () => void;
  /**
   * The link needs both this handler and hasStories. With a handler but an empty series, or with
   * stories but no handler, only the title stands in that row, while the add button stays.
   */
  onPressReorder?: () => void;
};

export const StoriesSectionHeader = ({ hasStories, isDisabled, onPressAdd, onPressReorder }: Props) => (
  <VStack gap={12}>
    <VStack gap={4}>
      <HStack alignItems="center" justifyContent="space-between">
        <HStack gap={4} accessibilityRole="header">
          <Typo weight="medium">작품</Typo>
          <Typo weight="medium" fontColor="brand">
            *
          </Typo>
        </HStack>
        {hasStories && onPressReorder && (
          <Pressable
            role="button"
            pressedEffect
            justify="center"
            height={24}
            hitSlop={hitSlop.small}
            disabled={isDisabled}
            onPress={onPressReorder}
          >
            <Typo size="sm" fontColor="mutedForeground">
              순서 변경
            </Typo>
          </Pressable>
        )}
      </HStack>
      <Typo size="sm" fontColor="mutedForeground">
        본인의 작품만 추가할 수 있어요
      </Typo>
    </VStack>
    <Button
      fullWidth
      variant="outline"
      leftIcon={Plus}
      label="작품 선택"
      disabled={isDisabled}
      onPress={onPressAdd}
    />
  </VStack>
);
