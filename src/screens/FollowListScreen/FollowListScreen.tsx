/*
 * Shows the signed-in user's followers and followed users in two tabs. The hook holds the current
 * tab and enables only that tab's query; its paged results are spread into the list component,
 * which chooses between failure, loading, empty and rows. Switching tabs goes back through the
 * hook, which moves the enabled query and logs the view.
 */
import { useState } from "react";
import { FlatList, StyleSheet } from "react-native";
import { Divider } from "@/components/common/design/Divider";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { ListLoading, PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";
import { Tabs } from "@/components/common/tabs/Tabs";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { userProfileInfiniteQueries } from "@/features/userProfile/queries";
import type { FollowEntry } from "@/features/userProfile/records";
import { Analytics } from "@/services/analytics/Analytics";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { usePagedList } from "@/services/query/usePagedList";
import { FollowListItem } from "./FollowListItem";

/**
 * Looked up by tab index, so the order must match the tabs array of the screen: 0 is followers, 1
 * is following.
 */
const EVENTS = ["view_character_follower_list", "view_character_following_list"] as const;

/** The signed-in user's followers and followed users. Each list loads when its tab opens. */
function useFollowList({ initialTabKey = "follower" }: { initialTabKey?: string }) {
  // Only "follower", which is also the default, gives the first tab. Any other key, such as
  // "following", gives index 1.
  const initialTabIndex = initialTabKey === "follower" ? 0 : 1;
  const [currentTab, setCurrentTab] = useState(initialTabIndex);
  const userProfile = useUserProfileStore((state) => state.userProfile);
  // Until a profile is in the store, both queries stay disabled whichever tab is in front.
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
    // The state change enables the query of the new tab and disables the other one.
    handleTabChange(index: number) {
      setCurrentTab(index);
      // An index outside the two events gives undefined, and then nothing is logged.
      const event = EVENTS[index];
      if (event) Analytics.logEvent(event, { feature_name: "character", service_detail: "my_page" });
    },
  };
}

type Props = {
  type: "follower" | "following";
  nickname?: string;
  items: FollowEntry[];
  /** Undefined while loading. */
  firstPage?: object;
  /**
   * "all" replaces the whole list with a retry view; "next" keeps the rows and puts the retry in
   * the footer.
   */
  failure?: "all" | "next";
  retry: () => void;
  hasNextPage: boolean;
  fetchNextPage: () => void;
};

/**
 * Each text starts with the particle that follows the name. For nickname "A" and type "follower"
 * the result is "A님의", a line break, then "팔로워가 아직 없어요".
 */
const EMPTY_TEXTS = { follower: "의\n팔로워가 아직 없어요", following: "이\n팔로우 중인 사람이 아직 없어요" };

/**
 * Lets the content fill the list's height when there are only a few rows.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 } });

/**
 * Stands below the rows for as long as more pages remain, not just during a fetch.
 */
const NextPage = () => (
  <VStack height={100} alignItems="center" justifyContent="center">
    <PebbitLoadingIndicator size={40} />
  </VStack>
);

/** Unfollowed users stay in the list until it is refetched. */
function FollowList({ type, nickname = "", items, firstPage, failure, retry, ...pages }: Props) {
  // Must come before the firstPage check: when the first load fails there is no page, and the
  // loader would stay in place of the retry view.
  if (failure === "all") return <ListFailure onRetry={retry} />;
  if (!firstPage) return <ListLoading />;
  // Only meaningful once a first page exists; before that, no items just means they have not
  // arrived.
  if (items.length === 0)
    return (
      <VStack flex={1} minHeight={240} gap={20} alignItems="center" justifyContent="center">
        <Image uri={EMPTY_CASE_IMAGE_URL.LIKE} width={80} height={80} />
        <Typo size="base" leading="paragraph" weight="medium" fontColor="lineGray2" textAlign="center">
          {`${nickname}님${EMPTY_TEXTS[type]}`}
        </Typo>
      </VStack>
    );
  // A failed page takes the place of the spinner although more pages remain. After the last page
  // there is no footer.
  const getFooter = () => {
    if (failure === "next") return <NextPageFailure onRetry={retry} />;
    return pages.hasNextPage ? <NextPage /> : null;
  };
  // Everyone in the "following" list is followed already, so those rows start as true. In the
  // "follower" list it depends on whether the user follows that person back.
  return (
    <FlatList
      bounces={false}
      contentContainerStyle={styles.content}
      data={items}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item }) => (
        <FollowListItem item={item} initialFollowing={type === "following" || item.followedBack} />
      )}
      ItemSeparatorComponent={Divider}
      onEndReached={pages.fetchNextPage}
      ListFooterComponent={getFooter()}
    />
  );
}

export default function FollowListScreen() {
  // The fallback lets the screen open without params, in which case the hook's default tab
  // applies.
  const { initialTabKey } = useRootRoute<"FollowListScreen">().params ?? {};
  const { initialTabIndex, followers, followings, userProfile, handleTabChange } = useFollowList({
    initialTabKey,
  });
  // Missing counts become empty text, and trim then removes the space left in the tab title: a
  // count of 12 gives "팔로워 12", no count gives "팔로워".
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
            // The spread supplies items, page state and retry, while type selects the empty text
            // and the starting state of the rows.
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
