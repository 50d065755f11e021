/*
 * Holds the filters of the works tab and turns them into queries, a header and a grid. Type,
 * visibility and sort together select the list that is shown, while a second query for characters
 * runs beside it to choose the opening type. Once both first pages have settled, that choice is
 * made a single time. The header's callbacks change the filters, and the new values flow back into
 * the queries on the next render.
 */
import { useState } from "react";
import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import type { UserProfile } from "@/features/userProfile/records";
import { CONTENT_CATEGORY } from "@/lib/contentCategory";
import { TYPE_FILTERS, VISIBILITY_FILTERS } from "./filters";
import { NoCharacter } from "./NoCharacter";
import { UserProfileCharacterCardList } from "./UserProfileCharacterCardList";
import { UserProfileCharacterListHeader } from "./UserProfileCharacterListHeader";
import { UserProfileStoryCardList } from "./UserProfileStoryCardList";
import { useInfiniteUserProfileContents } from "./useInfiniteUserProfileContents";
import { usePressProfileWork } from "./usePressProfileWork";
import { useUserProfileCharacterSort } from "./useUserProfileCharacterSort";

type Props = { userProfile: UserProfile; isMyProfile: boolean; screenName: string };

/**
 * Taken from the shared list, not rebuilt, because the type is compared by object identity here
 * and in the header.
 */
const [STORIES, CHARACTERS] = TYPE_FILTERS;

/** The tab of somebody's works, one kind at a time. */
export function UserProfileCharacterList({ userProfile, isMyProfile, screenName }: Props) {
  const showChoices = useChoiceSheet();
  const { currentSort, onPressSelectSort } = useUserProfileCharacterSort();
  const [typeFilter, setTypeFilter] = useState(STORIES);
  const [visibilityFilter, setVisibilityFilter] = useState(VISIBILITY_FILTERS[0]);
  // Turns true once the opening type is decided, by the counts or by the reader, and stays true
  // while the component is mounted.
  const [isTypeSettled, setTypeSettled] = useState(false);
  const query = {
    userProfileId: userProfile.userId,
    sort: currentSort,
    isMyProfile,
    visibility: visibilityFilter.value,
  };
  const shown = useInfiniteUserProfileContents({ ...query, type: typeFilter.value });
  // Needed for its count and its loading state only; the grid draws from shown.
  const characters = useInfiniteUserProfileContents({ ...query, type: CONTENT_CATEGORY.CHARACTER });

  // Who writes characters only is shown by them. Once: after that the choice is the reader's.
  if (!isTypeSettled && shown.isKnown && !shown.isFetching && characters.isKnown && !characters.isFetching) {
    // Set during render, which makes React render again at once; the flag also keeps this branch
    // from running in a loop. With 0 stories and 3 characters the tab moves to characters; with 0
    // of both it stays on stories. Waiting for isFetching to end keeps a count that is still being
    // refreshed from deciding.
    setTypeSettled(true);
    if (shown.characterTotalCount === 0 && characters.characterTotalCount !== 0) setTypeFilter(CHARACTERS);
  }

  const onPressCard = usePressProfileWork({
    currentFilter: currentSort.name,
    filterName: visibilityFilter.name,
    isMyProfile,
    screenName,
  });
  const { nickname } = userProfile;
  // Switching the type changes the component as well, so React mounts a new list instead of
  // updating the old one.
  const List = typeFilter === CHARACTERS ? UserProfileCharacterCardList : UserProfileStoryCardList;
  return (
    <List
      title="유저 프로필"
      isMyProfile={isMyProfile}
      screenName={screenName}
      currentFilter={[currentSort.name]}
      contents={shown.contents}
      isLoading={shown.isLoading}
      isFetching={shown.isFetching}
      failure={shown.failure}
      retry={shown.retry}
      fetchNextPage={shown.fetchNextPage}
      onPressCard={onPressCard}
      header={
        <UserProfileCharacterListHeader
          characterTotalCount={shown.characterTotalCount}
          currentSort={currentSort}
          isMyProfile={isMyProfile}
          typeFilter={typeFilter}
          visibilityFilter={visibilityFilter}
          onPressSelectSort={onPressSelectSort}
          onPressTypeFilter={(filter) => {
            // An early tap settles the type too, so counts that arrive afterwards cannot override
            // it.
            setTypeSettled(true);
            setTypeFilter(filter);
          }}
          onPressVisibility={() =>
            showChoices({
              choices: VISIBILITY_FILTERS,
              current: visibilityFilter,
              onChoose: setVisibilityFilter,
            })
          }
        />
      }
      empty={nickname && !shown.isFetching ? <NoCharacter nickname={nickname} /> : undefined}
    />
  );
}
