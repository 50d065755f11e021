/*
 * Draws one story as a row from its summary; the remove button only reports the press, so the list
 * itself is changed by the caller.
 */
import X from "lucide-react-native/icons/x";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import { StorySummary } from "@/components/series/builderParts";
import type { SeriesEditStorySummary } from "@/features/series/records";

type Props = {
  story: SeriesEditStorySummary;
  /**
   * Can't be reached from the row when isOriginal is true, because the button is then not rendered
   * at all.
   */
  onRemove: () => void;
  /** It stays in the series. */
  isOriginal?: boolean;
};

/**
 * 40 by 60 keeps the 2:3 shape of a cover.
 */
const COVER = { width: 40, height: 60, borderRadius: 6 };

/** One story of the series that is being edited. */
export const StoryCard = ({ story, onRemove, isOriginal = false }: Props) => (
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
