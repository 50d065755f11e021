/*
 * Assembles a user's profile from its hooks, header and tab pages. useUserProfileActions turns the
 * zorliUid into the profile, the ownership flag and the handlers, which are then passed down to
 * the bar and the header. The selected tab is kept here, because both the tabbed page and the view
 * logging need it. ComingProfile is drawn for as long as there is no profile.
 */
import { type ReactElement, useState } from "react";
import { View } from "@/components/common/design/View";
import { TabbedPage } from "@/components/common/tabs/TabbedPage";
import { FeedList } from "@/components/feeds/FeedList";
import { useInfiniteUserStorySeries } from "@/features/series/queries";
import { useDonateProfile } from "../useDonateProfile";
import { useProfileView } from "../useProfileView";
import { useUserProfileActions } from "../useUserProfileActions";
import { ComingProfile } from "./ComingProfile";
import { SeriesList } from "./series/SeriesList";
import { UserProfileBio } from "./UserProfileBio";
import { UserProfileInfo } from "./UserProfileInfo";
import { UserProfileStats } from "./UserProfileStats";
import { UserProfileTopNavigation } from "./UserProfileTopNavigation";
import { UserProfileCharacterList } from "./works/UserProfileCharacterList";

type Props = { screenName: string; zorliUid: string; initialTabKey?: string };

/** In the order of the bar. */
const TITLES = { characters: "작품", series: "시리즈", feeds: "피드" };
type TabKey = keyof typeof TITLES;
/**
 * Object.keys keeps the order in which TITLES is written, so moving an entry there changes both
 * the bar and what each index means.
 */
const TAB_KEYS = Object.keys(TITLES) as TabKey[];

export function UserProfile({ screenName, zorliUid, initialTabKey }: Props) {
  // Read once, on mount. A key that is not in the list gives -1 and falls back to 0, the
  // characters tab; "series" gives 1.
  const [tabIndex, setTabIndex] = useState(() => Math.max(0, TAB_KEYS.indexOf(initialTabKey as TabKey)));
  const { userProfile, isMyProfile, ...actions } = useUserProfileActions(zorliUid);
  const { onPressDonate, isGiving } = useDonateProfile({ userProfile });
  // Needs the profile's userId, which is not the zorliUid the screen starts from, so it depends on
  // the profile having loaded.
  const { firstPage } = useInfiniteUserStorySeries({ userId: userProfile?.userId ?? "" });
  // Called above the early return like the other hooks; it also receives the undefined profile
  // while loading. The count is the total reported by the first page, not the number of series
  // loaded so far.
  useProfileView({
    userProfile,
    isMyProfile,
    tabName: TAB_KEYS[tabIndex] ?? "",
    seriesCount: firstPage?.totalCount ?? 0,
  });

  // From here on the profile is defined, so the pages and the header need no checks of their own.
  if (!userProfile) return <ComingProfile />;
  // Keyed by tab and not by position, so the tabs built from TAB_KEYS pick the right page whatever
  // the order.
  const pages = {
    characters: (
      <UserProfileCharacterList isMyProfile={isMyProfile} screenName={screenName} userProfile={userProfile} />
    ),
    series: <SeriesList userProfile={userProfile} isOwner={isMyProfile} />,
    feeds: <FeedList isMyProfile={isMyProfile} userProfile={userProfile} zorliUid={zorliUid} />,
  } satisfies Record<TabKey, ReactElement>;
  return (
    <>
      <UserProfileTopNavigation
        isMyProfile={isMyProfile}
        userProfile={userProfile}
        onPressNotificationButton={actions.onPressNotificationButton}
        onPressOverflowButton={actions.onPressOverflowButton}
        onPressShareButton={actions.onPressShareButton}
      />
      <TabbedPage
        index={tabIndex}
        onIndexChange={setTabIndex}
        header={
          <View ph={16} pt={8} pb={16} gap={16}>
            <UserProfileInfo
              userProfile={userProfile}
              isMyProfile={isMyProfile}
              onPressBadgeStat={actions.onPressBadgeStat}
              onPressFollowerStat={actions.onPressFollowerStat}
              onPressFollowingStat={actions.onPressFollowingStat}
            />
            {/* Another text is measured anew. */}
            <UserProfileBio key={userProfile.introduction} userProfile={userProfile} />
            <UserProfileStats
              userProfile={userProfile}
              isMyProfile={isMyProfile}
              isFollowBusy={actions.isFollowBusy}
              isGiving={isGiving}
              onPressEditProfile={actions.onPressEditProfile}
              onPressDonate={onPressDonate}
              onPressFollowButton={actions.onPressFollowButton}
            />
          </View>
        }
        tabs={TAB_KEYS.map((key) => ({ key, title: TITLES[key], page: pages[key] }))}
      />
    </>
  );
}
