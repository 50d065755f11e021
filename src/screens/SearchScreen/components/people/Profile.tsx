/*
 * Searches accounts for the query, those with the most followers first, and lists them through
 * RowResults. A pressed row is logged and then opens the profile.
 */
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import { SearchScreenAnalytics } from "@/features/search/SearchScreenAnalytics";
import { useUserProfileNavigation } from "@/features/userProfile/useUserProfileNavigation";
import { usePagedList } from "@/services/query/usePagedList";
import type { ResultTabProps } from "../results/ResultTabProps";
import { RowResults } from "./RowResults";
import { UserProfileItem } from "./UserProfileItem";

export function Profile(props: ResultTabProps) {
  const openUserProfile = useUserProfileNavigation();
  const { query, isActive } = props;
  // The order is fixed, so no sort selector is offered. Behind another tab the request is
  // disabled, and it begins once isActive turns true.
  const list = usePagedList(
    {
      ...homeInfiniteQueries.getProfileSearchResults({ query, sort: "followerCount.desc" }),
      enabled: isActive,
    },
    ({ profiles }) => profiles,
  );
  return (
    <RowResults
      {...props}
      list={list}
      type="profile"
      tabName="계정"
      getKey={({ _id }) => _id}
      renderRow={(profile) => (
        <UserProfileItem
          profile={profile}
          onPressItem={({ nickname, zorliUid }) => {
            SearchScreenAnalytics.logPressProfileItem({ nickname });
            // The flag is set here and not read from the found item: each result is opened as an
            // account that still exists.
            openUserProfile({ zorliUid, isWithdrawn: false });
          }}
        />
      )}
    />
  );
}
