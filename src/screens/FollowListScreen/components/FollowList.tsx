/*
 * Shows one tab of people as a paged list, or a failure, loading or empty view in its place. The
 * parent supplies the pages and the retry; each row gets its starting follow state from here and
 * is then handled by the row component.
 */
import { FlatList, StyleSheet } from "react-native";
import { Divider } from "@/components/common/design/Divider";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { ListLoading, PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";
import type { FollowEntry } from "@/features/userProfile/records";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { FollowListItem } from "./FollowListItem";

type Props = {
  type: "follower" | "following";
  nickname?: string;
  items: FollowEntry[];
  /** Missing until the list has been read. */
  firstPage?: object;
  /**
   * "all" takes the place of the list, while "next" leaves the rows and only changes the footer.
   */
  failure?: "all" | "next";
  retry: () => void;
  hasNextPage: boolean;
  fetchNextPage: () => void;
};

/**
 * The leading particle attaches to the name, so "A" with type "following" reads "A님이" and
 * continues on a second line.
 */
const EMPTY = { follower: "의\n팔로워가 아직 없어요", following: "이\n팔로우 중인 사람이 아직 없어요" };

const styles = StyleSheet.create({ content: { flexGrow: 1 } });

const NextPage = () => (
  <VStack height={100} alignItems="center" justifyContent="center">
    <PebbitLoadingIndicator size={40} />
  </VStack>
);

/** The people of one tab. Who is unfollowed keeps their row until the list is opened anew. */
export function FollowList({ type, nickname = "", items, firstPage, failure, retry, ...pages }: Props) {
  // Checked before firstPage, since a failed first load has no page either and would otherwise
  // look like endless loading.
  if (failure === "all") return <ListFailure onRetry={retry} />;
  if (!firstPage) return <ListLoading />;
  if (items.length === 0)
    return (
      <VStack flex={1} minHeight={240} gap={20} alignItems="center" justifyContent="center">
        <Image uri={EMPTY_CASE_IMAGE_URL.LIKE} width={80} height={80} />
        <Typo size="base" leading="paragraph" weight="medium" fontColor="lineGray2" textAlign="center">
          {`${nickname}님${EMPTY[type]}`}
        </Typo>
      </VStack>
    );
  // The retry has priority over the spinner, because hasNextPage can still be true after a page
  // has failed.
  const getFooter = () => {
    if (failure === "next") return <NextPageFailure onRetry={retry} />;
    return pages.hasNextPage ? <NextPage /> : null;
  };
  // Rows of the "following" tab start as followed by definition; followers start from
  // followedBack.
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
