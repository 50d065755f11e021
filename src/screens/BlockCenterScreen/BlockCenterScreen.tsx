/*
 * Shows the user's blocks in tabs, one for each `BlockCategory`, and lets the user lift them. Each
 * tab renders a `BlockList`, which loads its own category page by page and passes every block to a
 * `BlockListItem`. The item's button calls the handler from `useClearBlock`, which asks for
 * confirmation before it logs the event and sends the request. The category travels down as a prop
 * and decides the picture, the dialog's text and the value that identifies the block in the
 * request.
 */
import Hash from "lucide-react-native/icons/hash";
import { useEffect } from "react";
import { FlatList, StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { Dialog } from "@/components/common/popups/Dialog";
import { Tabs } from "@/components/common/tabs/Tabs";
import { TavioOriginalBadge } from "@/components/story/cards/TavioOriginalBadge";
import { blockTypeMap, getBlockListQuery, usePostBlockClear } from "@/features/blocks/blocks";
import { BlockCategory, type BlockedItem } from "@/features/blocks/records";
import { Analytics } from "@/services/analytics/Analytics";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { usePagedList } from "@/services/query/usePagedList";

/**
 * The `Record` type makes the compiler demand a text for each category, so a new `BlockCategory`
 * needs an entry here.
 */
const DESCRIPTIONS: Record<BlockCategory, string> = {
  story: "차단을 해제하면 다시 스토리를\n플레이할 수 있어요",
  character: "차단을 해제하면 다시 캐릭터와\n대화할 수 있어요",
  profile: "차단을 해제하면 제작자가 만든 작품을\n다시 플레이할 수 있어요.\n숨겨진 댓글도 다시 노출돼요.",
  tag: "차단을 해제하면 해시태그가 포함된 작품에서\n다시 플레이할 수 있어요",
};

/** Removes a block after a confirmation. */
function useClearBlock(type: BlockCategory) {
  // Pressing the button only opens the dialog. The request is sent from the primary action, so
  // cancelling leaves the block as it is.
  const { mutate: clearBlock } = usePostBlockClear();
  return function onPressClearBlock({ blockId, name }: BlockedItem) {
    void Dialog.show({
      title: "차단을 해제하시겠어요?",
      description: DESCRIPTIONS[type],
      primaryActionLabel: "차단 해제",
      secondaryActionLabel: "취소",
      onPressPrimaryAction() {
        Analytics.logEvent("click_blockcenter_unblock_btn", {
          content: name,
          feature_name: "",
          service_detail: "my_character",
          type,
        });
        // Tags are identified by their name and the other categories by `blockId`. For a block
        // with id "b1" and name "cat", the tag tab sends ["cat"] and the story tab sends ["b1"].
        clearBlock({ blockIds: [type === "tag" ? name : blockId], type });
      },
    });
  };
}

type BlockedPictureProps = { type: BlockCategory; item: BlockedItem };

/**
 * The frame, the thumbnail and the width given to the original badge all come from this size, so
 * they must change together.
 */
const COVER = { width: 73, height: 103 };
const IMAGE_SIZE = 74;

/**
 * Picks one of three shapes: a round hash icon for tags, a portrait cover for stories and a square
 * image for the remaining categories. Tags return first and use none of the item's image fields.
 */
function BlockedPicture({ type, item }: BlockedPictureProps) {
  const { blockId, displayImage, portraitImage, original } = item;
  if (type === "tag")
    return (
      <HStack
        width={40}
        height={40}
        borderRadius={20}
        bgColor="accent"
        alignItems="center"
        justifyContent="center"
      >
        <ThemedIcon color="primary" width={24}>
          <Hash />
        </ThemedIcon>
      </HStack>
    );
  // The frame has a border of 1 and clips its content. The thumbnail inside has the full 73 by 103
  // size, and the recycling key contains the block's id, so it differs from row to row.
  if (type === "story")
    return (
      <VStack {...COVER} borderRadius={8} borderWidth={1} borderColor="border" overflow="hidden">
        <PortraitThumbnail
          {...COVER}
          borderRadius={8}
          profileImage={displayImage}
          portraitImage={portraitImage}
          recyclingKey={`block-story-${blockId}`}
        />
        {original?.isOriginal && (
          <TavioOriginalBadge imageWidth={COVER.width} positionOffset={-1} borderRadius={8} />
        )}
      </VStack>
    );
  // Characters and profiles arrive here. A missing `displayImage` gives the image an undefined
  // address, and the accent colour behind it fills the square.
  return (
    <VStack borderRadius={8} bgColor="accent">
      <Image uri={displayImage?.w600} width={IMAGE_SIZE} height={IMAGE_SIZE} borderRadius={8} />
      {original?.isOriginal && (
        <TavioOriginalBadge imageWidth={IMAGE_SIZE} positionOffset={1} borderRadius={8} />
      )}
    </VStack>
  );
}

type BlockListItemProps = {
  type: BlockCategory;
  item: BlockedItem;
  onPressClearBlock: (item: BlockedItem) => void;
};

/**
 * The name takes the free width between the picture and the button. It is cut after one line for
 * tags, whose picture is just 40 high, and after two lines for the rest.
 */
const BlockListItem = ({ type, item, onPressClearBlock }: BlockListItemProps) => (
  <HStack ph={20} pv={8} gap={12} alignItems="center">
    <BlockedPicture type={type} item={item} />
    <Typo
      weight="medium"
      fontColor="primary"
      leading="paragraph"
      numberOfLines={type === "tag" ? 1 : 2}
      style={{ flex: 1 }}
    >
      {item.name}
    </Typo>
    <Button size="small" variant="secondary" label="차단 해제" onPress={() => onPressClearBlock(item)} />
  </HStack>
);

/**
 * `flexGrow` stretches the content to the height of the list, which lets the empty state centre
 * itself vertically.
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

/**
 * Passed to the tag list as its header, so it stays available when no tag is blocked yet.
 */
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

/**
 * The two callbacks tell `usePagedList` where a page keeps its blocks and which field identifies a
 * block. The same `blockId` serves as the row key.
 */
function BlockList({ blockCategory }: { blockCategory: BlockCategory }) {
  const { items, isLoading, failure, retry, fetchNextPage } = usePagedList(
    getBlockListQuery(blockCategory),
    ({ blocks }) => blocks,
    ({ blockId }) => blockId,
  );
  const onPressClearBlock = useClearBlock(blockCategory);
  // `FlatList` shows this only while there are no items. The failure is checked first, so a failed
  // load offers a retry and doesn't claim that nothing is blocked. A later page that fails is
  // reported in the footer, below the rows already loaded.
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

/**
 * Built once at module level, so the array and its render functions keep their identity between
 * renders. The tabs follow the order of the values in `BlockCategory`.
 */
const tabs = Object.values(BlockCategory).map((category) => ({
  key: category,
  title: blockTypeMap[category],
  // Each closure holds its own category, which gives every tab a separate list and query.
  renderComponent: () => <BlockList blockCategory={category} />,
}));

/** Lists everything that the user has blocked. */
export default function BlockCenterScreen() {
  // `findIndex` returns -1 when the key is missing or unknown, and `Math.max` turns that into 0,
  // so the first tab opens. A key that matches the third tab gives index 2.
  const { initialTabKey } = useRootRoute<"BlockCenterScreen">().params ?? {};
  // The empty dependency list ties the page view to the mounting of the screen, so switching tabs
  // doesn't log it again.
  useEffect(() => {
    Analytics.logEvent("view_blockcenter_page", { feature_name: "", service_detail: "my_character" });
  }, []);
  return (
    <ScreenLayout>
      <TopNavigation back title="차단 관리" />
      <Tabs
        lazy
        showTabSeparator
        tabSize="sm"
        tabWeight="semibold"
        tabs={tabs}
        initialIndex={Math.max(
          0,
          tabs.findIndex(({ key }) => key === initialTabKey),
        )}
      />
    </ScreenLayout>
  );
}
