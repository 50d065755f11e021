import type { ComponentType } from "react";
import { type FlatListProps, StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ImpressionFlatList } from "@/components/common/impressions/ImpressionFlatList";
import { PADDING_HORIZONTAL, SEPARATOR_WIDTH } from "@/components/common/layouts/measures";
import { EmptyBlock } from "@/components/home/EmptyBlock";
import type { RecentCharacterChat, RecentStoryChat } from "@/features/home/records";
import { Header } from "./Header";
import { RecentChatCardItem } from "./RecentChatCardItem";
import { RecentChatCircleItem } from "./RecentChatCircleItem";

type ListProps<Chat> = {
  chatList?: Chat[];
  /** Whether the section itself is in view. */
  trackingEnable?: boolean;
  onPressChatRoom?: (chat: Chat) => void;
  onItemImpression?: (impression: { item: Chat; index: number; impId: string }) => void;
};

type Props = { title?: string; defaultTitle?: string } & (
  | ({ variant: "card" } & ListProps<RecentStoryChat>)
  | ({ variant?: "circle" } & ListProps<RecentCharacterChat>)
);

/** Keeps a long list from delaying the home. */
const SMALL_BATCHES = {
  initialNumToRender: 3,
  maxToRenderPerBatch: 5,
  updateCellsBatchingPeriod: 50,
  windowSize: 3,
};

const styles = StyleSheet.create({
  section: { gap: 12, paddingTop: 24, paddingBottom: 24, borderBottomWidth: 1 },
  content: { paddingLeft: PADDING_HORIZONTAL, paddingRight: PADDING_HORIZONTAL },
});

const Separator = () => <EmptyBlock width={SEPARATOR_WIDTH} />;

function RecentChats<Chat extends { _id: string }>({
  chatList,
  trackingEnable = false,
  onPressChatRoom,
  onItemImpression,
  Item,
  batches,
}: ListProps<Chat> & {
  Item: ComponentType<{ chat: Chat; onPress: () => void }>;
  batches?: Partial<FlatListProps<Chat>>;
}) {
  return (
    <ImpressionFlatList
      {...batches}
      horizontal
      contentContainerStyle={styles.content}
      data={chatList}
      keyExtractor={({ _id }) => `${_id}-recent-chat-room`}
      renderItem={({ item }) => <Item chat={item} onPress={() => onPressChatRoom?.(item)} />}
      ItemSeparatorComponent={Separator}
      trackingEnable={trackingEnable}
      onItemImpression={onItemImpression}
      showsHorizontalScrollIndicator={false}
    />
  );
}

/** The way back into what the reader lately played or talked about. */
export function RecentChatListSection({ title, defaultTitle = "최근 대화", ...list }: Props) {
  const { colors } = useColors();
  return (
    <View style={[styles.section, { borderBottomColor: colors.border }]}>
      <Header title={title ?? defaultTitle} />
      {list.variant === "card" ? (
        <RecentChats {...list} Item={RecentChatCardItem} batches={SMALL_BATCHES} />
      ) : (
        <RecentChats {...list} Item={RecentChatCircleItem} />
      )}
    </View>
  );
}
