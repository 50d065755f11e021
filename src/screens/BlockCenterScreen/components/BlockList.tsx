/*
 * Loads and shows the blocks of one category, including the loading, failed and empty states.
 * Pages come from `usePagedList`, rows are drawn by `BlockListItem`, and one handler from
 * `useClearBlock` serves all the rows. The tag category also gets a button that leads to the
 * screen for blocking a tag.
 */
import { FlatList, StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { blockTypeMap, getBlockListQuery } from "@/features/blocks/blocks";
import type { BlockCategory } from "@/features/blocks/records";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { usePagedList } from "@/services/query/usePagedList";
import { useClearBlock } from "../useClearBlock";
import { BlockListItem } from "./BlockListItem";

/**
 * The content grows to fill the list, so the empty state can sit in the middle and not at the top.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1, paddingVertical: 12 } });

const Empty = ({ label }: { label: string }) => (
  <VStack flexGrow={1} minHeight={240} gap={20} alignItems="center" justifyContent="center">
    <Image uri={EMPTY_CASE_IMAGE_URL.CONTENT} width={80} height={80} />
    <Typo size="xl" weight="semibold" textAlign="center">
      {`아직 차단한 ${label}가 없어요`}
    </Typo>
  </VStack>
);

function AddTags() {
  const navigation = useRootNavigation();
  return (
    <VStack ph={20} pv={8}>
      <Button
        fullWidth
        variant="outline"
        label="차단할 해시태그 등록"
        onPress={() => navigation.navigate("HashTagBlockScreen")}
      />
    </VStack>
  );
}

/** The blocks of one kind. */
export function BlockList({ blockCategory }: { blockCategory: BlockCategory }) {
  // The first callback takes the blocks out of a page, and the second gives the id of a block.
  const { items, isLoading, failure, retry, fetchNextPage } = usePagedList(
    getBlockListQuery(blockCategory),
    ({ blocks }) => blocks,
    ({ blockId }) => blockId,
  );
  const onPressClearBlock = useClearBlock(blockCategory);
  // Order matters here: a failed first load has no items either, and checking it last would show
  // it as an empty list. Failures of later pages keep the loaded rows and appear in the footer.
  const getEmpty = () => {
    if (failure === "all") return <ListFailure onRetry={retry} />;
    return isLoading ? <ListLoading /> : <Empty label={blockTypeMap[blockCategory]} />;
  };
  return (
    <FlatList
      contentContainerStyle={styles.content}
      data={items}
      keyExtractor={({ blockId }) => blockId}
      renderItem={({ item }) => (
        <BlockListItem type={blockCategory} item={item} onPressClearBlock={onPressClearBlock} />
      )}
      ListHeaderComponent={blockCategory === "tag" ? AddTags : null}
      ListEmptyComponent={getEmpty()}
      ListFooterComponent={failure === "next" ? <NextPageFailure onRetry={retry} /> : null}
      onEndReached={fetchNextPage}
    />
  );
}
