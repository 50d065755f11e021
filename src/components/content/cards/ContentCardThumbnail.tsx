import { View } from "react-native";
import { FanficSeriesThumbnailBadge } from "@/components/content/FanficSeriesThumbnailBadge";
import { CharacterCardThumbnail } from "@/components/story/cards/CharacterCardThumbnail";
import type { ContentSearchItem } from "@/features/search/records";

type Props = {
  content: ContentSearchItem;
  /** From 0. */
  index: number;
  imageWidth: number;
  imageHeight: number;
  isVertical?: boolean;
  showRanking?: boolean;
  useGif?: boolean;
};

/** The marks for adults and pictures have the same corner. Beside a rank in a row they stand higher. */
const ABOVE_MARKS = { low: 34, high: 44 };

/** A listed story's cover with all that lies on it. */
export function ContentCardThumbnail({ content, ...props }: Props) {
  const { original, fanfic, isAdult, hasImage } = content;
  const aboveMarks = ABOVE_MARKS[props.showRanking && !props.isVertical ? "high" : "low"];
  return (
    <View>
      <CharacterCardThumbnail {...props} character={content} isOriginal={original?.isOriginal} />
      {fanfic?.isFanfic && (
        <FanficSeriesThumbnailBadge bottom={isAdult || hasImage ? aboveMarks : undefined} />
      )}
    </View>
  );
}
