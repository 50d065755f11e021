import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { Tabs } from "@/components/common/tabs/Tabs";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { FollowList } from "./components/FollowList";
import { useFollowList } from "./useFollowList";

/** Who follows the signed-in person, and whom they follow. */
export default function FollowListScreen() {
  const { initialTabKey } = useRootRoute<"FollowListScreen">().params ?? {};
  const { initialTabIndex, followers, followings, userProfile, handleTabChange } = useFollowList({
    initialTabKey,
  });
  const { nickname, followerCount = "", followingCount = "" } = userProfile ?? {};
  return (
    <ScreenLayout>
      <TopNavigation back title={nickname} />
      <Tabs
        showTabSeparator
        tabSize="sm"
        tabLeading="none"
        tabWeight="semibold"
        initialIndex={initialTabIndex}
        onIndexChange={handleTabChange}
        tabs={[
          {
            key: "follower",
            title: `팔로워 ${followerCount}`.trim(),
            renderComponent: () => <FollowList {...followers} type="follower" nickname={nickname} />,
          },
          {
            key: "following",
            title: `팔로잉 ${followingCount}`.trim(),
            renderComponent: () => <FollowList {...followings} type="following" nickname={nickname} />,
          },
        ]}
      />
    </ScreenLayout>
  );
}
