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

const WIDTH = 60;
const HEIGHT = 90;
const RADIUS = 8;

const RecentChatCardItemStyles = StyleSheet.create({
  item: { width: WIDTH, gap: 8 },
  frame: { width: WIDTH, height: HEIGHT, borderRadius: RADIUS, borderWidth: 1, overflow: "hidden" },
});

/** A story that was lately played. */
function RecentChatCardItem({ chat: { _id, story }, onPress }: RecentChatCardItemProps) {
  const { colors } = useColors();
  return (
    <Pressable role="link" pressedEffect style={RecentChatCardItemStyles.item} onPress={onPress}>
      <View style={[RecentChatCardItemStyles.frame, { borderColor: colors.border }]}>
        <PortraitThumbnail
          profileImage={story.profileImage}
          portraitImage={story.portraitImage}
          width={WIDTH}
          height={HEIGHT}
          borderRadius={RADIUS}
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

const SIDE = 76;

const RecentChatCircleItemStyles = StyleSheet.create({ item: { width: SIDE, gap: 8 } });

/** A character whom the reader lately talked to. */
const RecentChatCircleItem = ({ chat: { character }, onPress }: RecentChatCircleItemProps) => (
  <Pressable role="link" pressedEffect style={RecentChatCircleItemStyles.item} onPress={onPress}>
    <Image
      uri={character.profileImage?.w600 ?? DEFAULT_CHARACTER_IMAGE_URL}
      width={SIDE}
      height={SIDE}
      borderRadius={SIDE / 2}
    />
    <Typo size="xs" weight="medium" textAlign="center" numberOfLines={1}>
      {character.name}
    </Typo>
  </Pressable>
);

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
