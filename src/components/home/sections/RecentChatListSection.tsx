/*
 * Shows recent chats as a titled row that scrolls sideways, in one of two looks: portrait cards
 * for stories or circles for characters. RecentChatListSection reads the variant and picks the
 * item component. The generic RecentChats then draws the list, binds each item's press to its chat
 * and forwards impressions. The variant also fixes the chat type, so list, callbacks and item
 * component agree at compile time.
 */
import type { ComponentType } from "react";
import { type FlatListProps, StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { ImpressionFlatList } from "@/components/common/impressions/ImpressionFlatList";
import { PADDING_HORIZONTAL, SEPARATOR_WIDTH } from "@/components/common/layouts/measures";
import { EmptyBlock } from "@/components/home/spacers";
import type { RecentCharacterChat, RecentStoryChat } from "@/features/home/records";
import { DEFAULT_CHARACTER_IMAGE_URL } from "@/services/links/images";
import { Header } from "./SectionFrame";

type RecentChatCardItemProps = { chat: RecentStoryChat; onPress: () => void };

/**
 * Frame and thumbnail share these three values, so the picture fills the frame and follows its
 * rounded corners.
 */
const CARD_WIDTH = 60;
const CARD_HEIGHT = 90;
const CARD_RADIUS = 8;

const cardItemStyles = StyleSheet.create({
  item: { width: CARD_WIDTH, gap: 8 },
  frame: {
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    borderRadius: CARD_RADIUS,
    borderWidth: 1,
    overflow: "hidden",
  },
});

/**
 * The recycling key holds the chat's _id, so each chat's thumbnail has a key of its own when list
 * cells are reused.
 */
function RecentChatCardItem({ chat: { _id, story }, onPress }: RecentChatCardItemProps) {
  const { colors } = useColors();
  return (
    <Pressable role="link" pressedEffect style={cardItemStyles.item} onPress={onPress}>
      <View style={[cardItemStyles.frame, { borderColor: colors.border }]}>
        <PortraitThumbnail
          profileImage={story.profileImage}
          portraitImage={story.portraitImage}
          width={CARD_WIDTH}
          height={CARD_HEIGHT}
          borderRadius={CARD_RADIUS}
          recyclingKey={`recent-chat-card-${_id}`}
        />
      </View>
      <Typo size="xs" weight="medium" textAlign="center" numberOfLines={1}>
        {story.name}
      </Typo>
    </Pressable>
  );
}

type RecentChatCircleItemProps = { chat: RecentCharacterChat; onPress: () => void };

/**
 * Width, height and item width all use this value, and half of it, 38, is the radius that makes
 * the picture round.
 */
const CIRCLE_SIZE = 76;

const circleItemStyles = StyleSheet.create({ item: { width: CIRCLE_SIZE, gap: 8 } });

/**
 * The optional chain covers a character without a profile image as well as one without a w600
 * size; both get the default picture.
 */
const RecentChatCircleItem = ({ chat: { character }, onPress }: RecentChatCircleItemProps) => (
  <Pressable role="link" pressedEffect style={circleItemStyles.item} onPress={onPress}>
    <Image
      uri={character.profileImage?.w600 ?? DEFAULT_CHARACTER_IMAGE_URL}
      width={CIRCLE_SIZE}
      height={CIRCLE_SIZE}
      borderRadius={CIRCLE_SIZE / 2}
    />
    <Typo size="xs" weight="medium" textAlign="center" numberOfLines={1}>
      {character.name}
    </Typo>
  </Pressable>
);

/**
 * Chat is the same type in the list and in both callbacks, so a handler for story chats can't be
 * paired with character chats.
 */
type ListProps<Chat> = {
  chatList?: Chat[];
  trackingEnable?: boolean;
  onPressChatRoom?: (chat: Chat) => void;
  onItemImpression?: (impression: { item: Chat; index: number; impId: string }) => void;
};

/**
 * A union told apart by variant. Story chats must say "card", while character chats may leave the
 * variant out, so undefined means circles.
 */
type Props = { title?: string; defaultTitle?: string } & (
  | ({ variant: "card" } & ListProps<RecentStoryChat>)
  | ({ variant?: "circle" } & ListProps<RecentCharacterChat>)
);

/** Renders few items at a time, so that a long list doesn't slow down the home. */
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

/**
 * Kept outside the components, so that its identity is stable and the gaps aren't remounted on
 * each render.
 */
const Separator = () => <EmptyBlock width={SEPARATOR_WIDTH} />;

/**
 * The key is built from _id without the index, so a chat keeps its cell when the order changes.
 * This requires that no _id occurs twice in one list.
 */
function RecentChats<Chat extends { _id: string }>({
  chatList,
  trackingEnable = false,
  onPressChatRoom,
  onItemImpression,
  Item,
  batches,
}: ListProps<Chat> & {
  /**
   * The item gets a ready onPress without arguments; the list closes over the chat, so item
   * components needn't know about onPressChatRoom.
   */
  Item: ComponentType<{ chat: Chat; onPress: () => void }>;
  batches?: Partial<FlatListProps<Chat>>;
}) {
  // batches is spread first, so the props written after it win. Circles pass no batches; spreading
  // undefined adds nothing and leaves the list's own settings in force.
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

/** Recent chats with stories or characters. */
export function RecentChatListSection({ title, defaultTitle = "최근 대화", ...list }: Props) {
  // variant stays inside list instead of being destructured, because testing list.variant below
  // narrows the union and lets each branch pass the matching chat type. defaultTitle steps in when
  // title is null or undefined.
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
