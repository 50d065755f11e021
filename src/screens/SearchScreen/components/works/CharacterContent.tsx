/*
 * Shows the found characters by giving ContentResults their labels, text height and card.
 */
import { CharacterContentCard } from "@/components/content/cards/CharacterContentCard";
import { useGifImage } from "@/components/story/cards/ListedCard";
import { ContentResults, type ContentTabProps } from "./ContentResults";

/** A name, two lines of description, the tags and the author. */
const TEXT_HEIGHT = 134;

/**
 * The card takes a single length for its picture. The height is therefore picked out as _same,
 * which keeps it from reaching the card with the other props.
 */
export function CharacterContent(props: ContentTabProps) {
  const useGif = useGifImage();
  return (
    <ContentResults
      {...props}
      type="character"
      tabName="캐릭터"
      title="캐릭터"
      textHeight={TEXT_HEIGHT}
      renderCard={({ imageWidth, imageHeight: _same, ...card }) => (
        <CharacterContentCard {...card} imageLength={imageWidth} isVertical showTags useGif={useGif} />
      )}
    />
  );
}
