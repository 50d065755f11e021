/*
 * Shows the stories or the characters of a profile with filters for type, visibility and sort. The
 * filters are state here and feed a paged query, which reads from the user's own contents or from
 * the public profile depending on `isMyProfile`. A second query for characters runs alongside,
 * because both counts are needed to choose the starting type. The result goes to a story list or a
 * character list, with the filter header on top.
 */
import { useState } from "react";
import { Typo } from "@/components/common/design/Typo";
import type { SortOption } from "@/components/common/lists/SortView";
import { useChoiceSheet, useSort } from "@/components/common/sheets/useChoiceSheet";
import type { ContentVisibility } from "@/features/content/records";
import { myContentInfiniteQueries } from "@/features/myContent/queries";
import type { ContentSearchItem } from "@/features/search/records";
import { userProfileInfiniteQueries } from "@/features/userProfile/queries";
import type { UserProfile } from "@/features/userProfile/records";
import { CONTENT_CATEGORY, type ContentCategory } from "@/lib/contentCategory";
import { usePagedList } from "@/services/query/usePagedList";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { EmptyTab } from "./ProfileCardGrid";
import {
  TYPE_FILTERS,
  UserProfileCharacterListHeader,
  VISIBILITY_FILTERS,
} from "./UserProfileCharacterListHeader";
import { UserProfileCharacterCardList, UserProfileStoryCardList, usePressProfileWork } from "./WorkGrid";

/**
 * The tuple type demands at least one entry. `value` goes to the queries, while `name` is what
 * gets passed on as the current filter.
 */
const SORTS: [SortOption, ...SortOption[]] = [
  { name: "최신순", value: "createdAt.desc" },
  { name: "좋아요 많은 순", value: "likeCount.desc" },
  { name: "대화 많은 순", value: "totalMessageCount.desc" },
];

const useUserProfileCharacterSort = () => useSort(SORTS);

type Options = {
  /** The profile's `userId`. */
  userProfileId: string;
  sort: SortOption;
  isMyProfile: boolean;
  /**
   * Reaches only the query for the user's own works; the one for other profiles takes no such
   * filter.
   */
  visibility?: ContentVisibility;
  type: ContentCategory;
};
type Page = { contents: ContentSearchItem[] };

/**
 * Kept outside the hook, so both queries receive the same function on each render.
 */
const getContents = ({ contents }: Page) => contents;

/** The works of a profile. The user's own profile also contains works that aren't public. */
function useInfiniteUserProfileContents({
  userProfileId,
  sort: { value: sort },
  isMyProfile,
  visibility,
  type,
}: Options) {
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  // Hooks can't be called conditionally, so both queries are set up each time and `enabled` lets
  // at most one of them fetch. The own works also need a session: with `isMyProfile` true and no
  // `currentUser`, neither query fetches.
  const own = usePagedList(
    {
      ...myContentInfiniteQueries.getMyContents({ sort, type, visibility }),
      enabled: isMyProfile && isSignedIn,
    },
    getContents,
  );
  const others = usePagedList(
    {
      ...userProfileInfiniteQueries.getUserProfileContents({ sort, type, userProfileId }),
      enabled: !isMyProfile,
    },
    getContents,
  );
  // Has to follow the same flag as `enabled` above, or the list would wait for a query that is
  // switched off.
  const { items, firstPage, ...list } = isMyProfile ? own : others;
  return {
    ...list,
    contents: items,
    characterTotalCount: firstPage?.totalCount,
    isLoaded: firstPage !== undefined,
  };
}

const NoCharacter = ({ nickname }: { nickname: string }) => (
  <EmptyTab imageSize={80} gap={20}>
    <Typo weight="medium" leading="paragraph" textAlign="center">
      {`${nickname}님이 제작한 작품이\n아직 없어요`}
    </Typo>
  </EmptyTab>
);

type Props = { userProfile: UserProfile; isMyProfile: boolean; screenName: string };

/**
 * The same objects as in `TYPE_FILTERS`, not copies, because filters are compared with `===` here
 * and in the header.
 */
const [STORIES, CHARACTERS] = TYPE_FILTERS;

/** The stories or characters of a profile. */
export function UserProfileCharacterList({ userProfile, isMyProfile, screenName }: Props) {
  const showChoices = useChoiceSheet();
  const { currentSort, onPressSelectSort } = useUserProfileCharacterSort();
  const [typeFilter, setTypeFilter] = useState(STORIES);
  const [visibilityFilter, setVisibilityFilter] = useState(VISIBILITY_FILTERS[0]);
  // Becomes true once the starting type is decided, by the check below or by a press on a type
  // chip. It isn't set back, so a later refetch can't change the type while the user is looking at
  // the list.
  const [isTypeSettled, setTypeSettled] = useState(false);
  const query = {
    userProfileId: userProfile.userId,
    sort: currentSort,
    isMyProfile,
    visibility: visibilityFilter.value,
  };
  const works = useInfiniteUserProfileContents({ ...query, type: typeFilter.value });
  // Queried even while stories are shown, since its count takes part in the decision below. With
  // the characters filter on, `works` and this ask for the same contents.
  const characters = useInfiniteUserProfileContents({ ...query, type: CONTENT_CATEGORY.CHARACTER });

  // Start with the characters if there are no stories.
  if (
    !isTypeSettled &&
    works.isLoaded &&
    !works.isFetching &&
    characters.isLoaded &&
    !characters.isFetching
  ) {
    // State is set during render, so React renders again before it goes on to the children. The
    // flag must change in this branch, or the condition would hold again and repeat without end.
    // Waiting for both fetches to finish keeps an old cached count from deciding. With 0 stories
    // and 5 characters the tab switches to characters; with 0 of each it stays on stories.
    setTypeSettled(true);
    if (works.characterTotalCount === 0 && characters.characterTotalCount !== 0) setTypeFilter(CHARACTERS);
  }

  const onPressCard = usePressProfileWork({
    currentFilter: currentSort.name,
    filterName: visibilityFilter.name,
    isMyProfile,
    screenName,
  });
  // The empty text needs a nickname and a finished fetch; until then no `empty` is passed to the
  // list.
  const { nickname } = userProfile;
  const List = typeFilter === CHARACTERS ? UserProfileCharacterCardList : UserProfileStoryCardList;
  return (
    <List
      title="유저 프로필"
      isMyProfile={isMyProfile}
      screenName={screenName}
      currentFilter={[currentSort.name]}
      contents={works.contents}
      isLoading={works.isLoading}
      isFetching={works.isFetching}
      failure={works.failure}
      retry={works.retry}
      fetchNextPage={works.fetchNextPage}
      onPressCard={onPressCard}
      header={
        <UserProfileCharacterListHeader
          characterTotalCount={works.characterTotalCount}
          currentSort={currentSort}
          isMyProfile={isMyProfile}
          typeFilter={typeFilter}
          visibilityFilter={visibilityFilter}
          onPressSelectSort={onPressSelectSort}
          onPressTypeFilter={(filter) => {
            // A press counts as a decision even while the queries are loading, so the check above
            // can't overrule it afterwards.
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
      empty={nickname && !works.isFetching ? <NoCharacter nickname={nickname} /> : undefined}
    />
  );
}
