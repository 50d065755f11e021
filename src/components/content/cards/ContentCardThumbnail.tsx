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

/** Above the marks for adults and pictures, which have the same corner. */
const ABOVE_MARKS = 36;

/** A listed story's cover with all that lies on it. */
export function ContentCardThumbnail({ content, ...props }: Props) {
  const { original, fanfic, isAdult, hasImage } = content;
  return (
    <View>
      <CharacterCardThumbnail {...props} character={content} isOriginal={original?.isOriginal} />
      {fanfic?.isFanfic && (
        <FanficSeriesThumbnailBadge bottom={isAdult || hasImage ? ABOVE_MARKS : undefined} />
      )}
    </View>
  );
}
