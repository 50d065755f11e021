/*
 * Gives one paged list of works whether the profile is the reader's own or somebody else's. Both
 * queries are declared on each render, as hooks must be, but their enabled flags exclude each
 * other, and the result comes from the one that fits isMyProfile.
 */
import type { SortOption } from "@/components/common/popups/SortView";
import type { ContentVisibility } from "@/features/content/records";
import { myContentInfiniteQueries } from "@/features/myContent/queries";
import type { ContentSearchItem } from "@/features/search/records";
import { userProfileInfiniteQueries } from "@/features/userProfile/queries";
import type { ContentCategory } from "@/lib/contentCategory";
import { usePagedList } from "@/services/query/usePagedList";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

type Options = {
  /** The profile's `userId`. */
  userProfileId: string;
  sort: SortOption;
  isMyProfile: boolean;
  /**
   * Reaches only the query for one's own works; on another person's profile it has no effect.
   */
  visibility?: ContentVisibility;
  type: ContentCategory;
};
type Page = { contents: ContentSearchItem[] };

const getContents = ({ contents }: Page) => contents;

/** Somebody's works of one kind: all of one's own, the public ones of others. */
export function useInfiniteUserProfileContents({
  userProfileId,
  sort: { value: sort },
  isMyProfile,
  visibility,
  type,
}: Options) {
  // One's own works are requested only with a signed-in user. Without one, neither query is
  // enabled on one's own profile.
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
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
  // The paging fields pass through as they are. isKnown tells a missing first page from one that
  // reports a total of 0.
  const { items, firstPage, ...list } = isMyProfile ? own : others;
  return {
    ...list,
    contents: items,
    characterTotalCount: firstPage?.totalCount,
    isKnown: firstPage !== undefined,
  };
}
