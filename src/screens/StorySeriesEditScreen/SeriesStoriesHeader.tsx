/*
 * Holds the two parts of the story section in the series editor: a header with the add and reorder
 * controls, and a card for one story. Both are stateless and report presses through callbacks, so
 * the parent owns the list of ids and decides what is locked.
 */
import Plus from "lucide-react-native/icons/plus";
import X from "lucide-react-native/icons/x";
import { Button } from "@/components/common/design/Button";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import { StorySummary } from "@/components/series/builderParts";
import type { SeriesEditStorySummary } from "@/features/series/records";

type StoriesSectionHeaderProps = {
  hasStories: boolean;
  isDisabled?: boolean;
  onPressAdd: () => void;
  onPressReorder?: () => void;
};

/**
 * The reorder control needs both hasStories and a handler, while the add button is shown even for
 * an empty list. isDisabled keeps both in place but blocks presses, so the layout doesn't jump
 * during a save.
 */
export const StoriesSectionHeader = ({
  hasStories,
  isDisabled,
  onPressAdd,
  onPressReorder,
}: StoriesSectionHeaderProps) => (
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

/**
 * The card treats isOriginal purely as a switch for the remove button. The form also sets it while
 * saving, so it doesn't prove that the story is an original.
 */
type StoryCardProps = {
  story: SeriesEditStorySummary;
  onRemove: () => void;
  /** Originals can't be removed. */
  isOriginal?: boolean;
};

/**
 * Kept outside the component so that cards share one object instead of creating one per render.
 * The 40x60 size has the 2:3 shape of series covers.
 */
const COVER = { width: 40, height: 60, borderRadius: 6 };

/**
 * The remove button isn't rendered at all for an original, rather than being disabled. Its label
 * contains the story name, so screen readers can tell the buttons of several cards apart.
 */
export const StoryCard = ({ story, onRemove, isOriginal = false }: StoryCardProps) => (
  <HStack alignItems="center" gap={12}>
    <StorySummary story={story} cover={COVER} tags={story.tags} />
    {!isOriginal && (
      <ThemedIcon.Pressable
        role="button"
        aria-label={`${story.name} 빼기`}
        color="mutedForeground"
        hitSlop={hitSlop.small}
        onPress={onRemove}
      >
        <X />
      </ThemedIcon.Pressable>
    )}
  </HStack>
);
