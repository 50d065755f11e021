/*
 * Shows one user's profile as a screen with a top bar, a header and three tabs. The route params
 * pass through the error boundary and layout into UserProfileContent, whose hooks supply the
 * profile, the actions on it and the series count. Until the profile is there a placeholder is
 * drawn; afterwards the same record feeds the bar, the header and each page. The tab index is the
 * state held here: it selects the page and names the tab in the view event.
 */
import { type ReactElement, useEffect, useEffectEvent, useState } from "react";
import { View } from "@/components/common/design/View";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { layout } from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { TabbedPage } from "@/components/common/tabs/TabbedPage";
import { FeedList } from "@/components/feeds/FeedList";
import { useInfiniteUserStorySeries } from "@/features/series/queries";
import { useOnboardingCheck } from "@/features/userProfile/queries";
import type { UserProfile } from "@/features/userProfile/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { SeriesList } from "./SeriesList";
import { UserProfileCharacterList } from "./UserProfileCharacterList";
import { UserProfileInfo } from "./UserProfileInfo";
import { UserProfileBio, UserProfileStats } from "./UserProfileStats";
import { UserProfileTopNavigation } from "./UserProfileTopNavigation";
import { useDonateProfile } from "./useDonateProfile";
import { useUserProfileActions } from "./useUserProfileActions";

type ProfileViewOptions = {
  /**
   * Undefined until loaded; no view is logged before then.
   */
  userProfile?: UserProfile;
  isMyProfile: boolean;
  tabName: string;
  seriesCount: number;
};

/** Logs each view of a profile or tab, also after the profile has changed. */
function useProfileView({ userProfile, isMyProfile, tabName, seriesCount }: ProfileViewOptions) {
  // An effect event reads the latest seriesCount without making it a trigger. If the count goes
  // from 0 to 7 when the first page arrives, no second view is logged for that alone. The count is
  // sent for the series tab only; the other tabs send 0.
  const log = useEffectEvent((profile: UserProfile, isOwner: boolean, tab: string) =>
    Analytics.logEvent("view_character_user_profile", {
      character_user_nickname: profile.nickname,
      feature_name: "character",
      is_owner: isOwner,
      series_count: tab === "series" ? seriesCount : 0,
      service_detail: "home",
      tab_name: tab,
    }),
  );
  // Dependencies are compared by identity, so a new profile object logs again even when its fields
  // are equal. The effect event is left out of the list, as React requires.
  useEffect(() => {
    if (userProfile) log(userProfile, isMyProfile, tabName);
  }, [userProfile, isMyProfile, tabName]);
}

/** Shown until the profile has loaded. That starts after the check of the signed-in user's onboarding. */
function ProfilePlaceholder() {
  // The error count stays above 0 during a retry, so the failure view remains until data arrives
  // instead of flickering back to loading. Once the check has data, the loading view covers the
  // wait for the profile itself.
  const { data, errorUpdateCount, refetch } = useOnboardingCheck();
  return (
    <View bg="card" style={layout.flex}>
      <TopNavigation back />
      {!data && errorUpdateCount > 0 ? (
        <ListFailure title="프로필을 불러오지 못했어요" onRetry={() => void refetch()} />
      ) : (
        <ListLoading />
      )}
    </View>
  );
}

type Props = { screenName: string; zorliUid: string; initialTabKey?: string };

/**
 * The key order is the tab order, so characters has index 0, series 1 and feeds 2.
 */
const TITLES = { characters: "작품", series: "시리즈", feeds: "피드" };
type TabKey = keyof typeof TITLES;
const TAB_KEYS = Object.keys(TITLES) as TabKey[];

function UserProfileContent({ screenName, zorliUid, initialTabKey }: Props) {
  // An unknown or missing key gives -1, which Math.max lifts to the first tab: "feeds" opens index
  // 2, "other" opens index 0. The initializer runs on mount only, so a later change of
  // initialTabKey alone does not move the user.
  const [tabIndex, setTabIndex] = useState(() => Math.max(0, TAB_KEYS.indexOf(initialTabKey as TabKey)));
  const { userProfile, isMyProfile, ...actions } = useUserProfileActions(zorliUid);
  const { onPressDonate, isGiving } = useDonateProfile({ userProfile });
  // Called before the profile is known because hooks must run on every render; the userId is empty
  // until then.
  const { firstPage } = useInfiniteUserStorySeries({ userId: userProfile?.userId ?? "" });
  useProfileView({
    userProfile,
    isMyProfile,
    tabName: TAB_KEYS[tabIndex] ?? "",
    seriesCount: firstPage?.totalCount ?? 0,
  });

  // Has to stay below all the hooks above, or their order would differ between the loading and the
  // loaded render.
  if (!userProfile) return <ProfilePlaceholder />;
  // The satisfies clause makes the compiler demand a page for each key of TITLES, so a new tab
  // cannot be added without one.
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
            {/* The key resets the measured height when the text changes. */}
            <UserProfileBio key={userProfile.introduction} userProfile={userProfile} />
            <UserProfileStats
              userProfile={userProfile}
              isMyProfile={isMyProfile}
              isFollowPending={actions.isFollowPending}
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

export default function UserProfileScreen() {
  const { name, params } = useRootRoute<"UserProfileScreen">();
  const { zorliUid, initialTabKey } = params;
  // The key remounts the content when the route points at another user, so the tab index and other
  // local state start afresh instead of carrying over from the previous profile.
  return (
    <NetworkErrorBoundary>
      <ScreenLayout>
        <UserProfileContent
          key={zorliUid}
          screenName={name}
          zorliUid={zorliUid}
          initialTabKey={initialTabKey}
        />
      </ScreenLayout>
    </NetworkErrorBoundary>
  );
}
