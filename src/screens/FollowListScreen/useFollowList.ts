/*
 * Holds which of two follow lists is in front and loads the lists for the signed-in profile.
 * Changing the tab state is what switches the queries on and off.
 */
import { useState } from "react";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { userProfileInfiniteQueries } from "@/features/userProfile/queries";
import type { FollowEntry } from "@/features/userProfile/records";
import { Analytics } from "@/services/analytics/Analytics";
import { usePagedList } from "@/services/query/usePagedList";

/**
 * The position is the tab index, so reordering the tabs means reordering these too.
 */
const EVENTS = ["view_character_follower_list", "view_character_following_list"] as const;

/** The two lists of the signed-in person. Each is loaded while its tab is in front, and kept. */
export function useFollowList({ initialTabKey = "follower" }: { initialTabKey?: string }) {
  // Any key except "follower" leads to the second tab; a missing key leads to the first.
  const initialTabIndex = initialTabKey === "follower" ? 0 : 1;
  const [currentTab, setCurrentTab] = useState(initialTabIndex);
  const userProfile = useUserProfileStore((state) => state.userProfile);
  // With no profile in the store neither query is enabled.
  const profileId = userProfile?._id ?? "";
  const followers = usePagedList(
    {
      ...userProfileInfiniteQueries.getUserFollowers({ profileId }),
      enabled: profileId !== "" && currentTab === 0,
    },
    (page): FollowEntry[] => page.followers,
  );
  const followings = usePagedList(
    {
      ...userProfileInfiniteQueries.getUserFollowings({ profileId }),
      enabled: profileId !== "" && currentTab === 1,
    },
    (page): FollowEntry[] => page.followings,
  );
  return {
    initialTabIndex,
    followers,
    followings,
    userProfile,
    // Starts the other tab's query through the state and logs its view; an index without an event
    // is not logged.
    handleTabChange(index: number) {
      setCurrentTab(index);
      const event = EVENTS[index];
      if (event) Analytics.logEvent(event, { feature_name: "character", service_detail: "my_page" });
    },
  };
}
