/*
 * Connects a list of works to the profile's card grid and to its tracking. The caller supplies the
 * columns and a function that draws a card; this component adds the index, the GIF setting and a
 * press handler. Loading, failure, paging, header and empty state pass through to the grid
 * untouched in the rest props.
 */
import type { ReactElement } from "react";
import { HOME_VERTICAL_SEPARATOR_HEIGHT } from "@/components/common/layouts/measures";
import type { GridColumns } from "@/components/content/grid/CardGrid";
import { VerticalCardListSkeleton } from "@/components/story/CardSkeletons";
import type { ContentSearchItem } from "@/features/search/records";
import { ProfileCardGrid } from "../ProfileCardGrid";
import { useUserProfileCardList } from "./useUserProfileCardList";
import type { WorkListProps } from "./WorkListProps";

/**
 * What a card renderer receives. isVertical is fixed to true, so renderers can spread the whole
 * object into their card.
 */
type Card = {
  content: ContentSearchItem;
  index: number;
  isVertical: true;
  useGif: boolean;
  onPress: (work: ContentSearchItem, index: number) => void;
};
type Props = WorkListProps & { columns: GridColumns; renderCard: (card: Card) => ReactElement };

export function WorkGrid({
  title,
  isMyProfile,
  screenName,
  currentFilter,
  contents,
  columns,
  renderCard,
  onPressCard,
  ...list
}: Props) {
  const { useGif, getImpId, logImpression } = useUserProfileCardList({
    title,
    isMyProfile,
    screenName,
    currentFilter,
  });
  return (
    <ProfileCardGrid
      {...list}
      works={contents}
      columns={columns}
      renderCard={(content, index) =>
        renderCard({
          content,
          index,
          isVertical: true,
          useGif,
          // The impression id is looked up at the moment of the press, not at render, so an
          // impression recorded in between is still found.
          onPress: (work, place) => onPressCard(work, place, getImpId(work._id)),
        })
      }
      onCardSeen={logImpression}
      skeleton={<VerticalCardListSkeleton {...columns} />}
      rowGap={HOME_VERTICAL_SEPARATOR_HEIGHT}
    />
  );
}
