import { STORY_CARD_META_HEIGHT } from "@/components/common/layouts/measures";
import { ContentCard } from "@/components/content/cards/ContentCard";
import { useGifImage } from "@/components/story/cards/ListedCard";
import { ContentResults, type ContentTabProps } from "./ContentResults";

const TEXT_HEIGHT = STORY_CARD_META_HEIGHT + 26;

export function StoryContent(props: ContentTabProps) {
  const useGif = useGifImage();
  return (
    <ContentResults
      {...props}
      type="story"
      tabName="스토리"
      title="검색 결과"
      textHeight={TEXT_HEIGHT}
      renderCard={({ onPressCreator: _none, ...card }) => (
        <ContentCard {...card} isVertical showTags useGif={useGif} />
      )}
    />
  );
}
