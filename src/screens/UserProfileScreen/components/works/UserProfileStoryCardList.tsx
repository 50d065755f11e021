/*
 * Joins the shared WorkGrid to the story layout and card. Image width and height both come from
 * the layout that also gives the columns, and creator details are switched off on these cards.
 */
import { ContentCard } from "@/components/content/cards/ContentCard";
import { useStoryGridLayout } from "@/components/story/storyLayout";
import { WorkGrid } from "./WorkGrid";
import type { WorkListProps } from "./WorkListProps";

export function UserProfileStoryCardList(props: WorkListProps) {
  const columns = useStoryGridLayout();
  const { imageWidth, imageHeight } = columns;
  return (
    <WorkGrid
      {...props}
      columns={columns}
      renderCard={(card) => (
        <ContentCard {...card} imageWidth={imageWidth} imageHeight={imageHeight} showCreatorInfo={false} />
      )}
    />
  );
}
