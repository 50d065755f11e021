/*
 * Lays out the top of a story's page: its name beside a like button, its creator, a row of badges,
 * the description with its tags, and the counts. It keeps no state of its own. The like mark is
 * drawn from the story it receives and presses go out through the callbacks, so the heart changes
 * when the parent passes a story whose isLiked has changed. TabletStoryHeader wraps it to set the
 * cover at its side.
 */
import Heart from "lucide-react-native/icons/heart";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { CharacterDescription } from "@/components/content/CharacterDescription";
import { CharacterMetricInfo } from "@/components/content/Metric";
import { WorkCreator } from "@/components/content/WorkCreator";
import type { Story } from "@/features/content/records";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { CharacterBadgeList } from "./CharacterBadgeList";

/**
 * Exported because TabletStoryHeader takes the same props and hands them on whole. The padding
 * stays out of this type, since that header sets it itself.
 */
export type StoryHeadProps = {
  character: Story;
  onPressLike: () => void;
  onPressCancelLike: () => void;
  onPressCreator: (story: Story, setType: string) => void;
  /**
   * Called with a tag, it returns the press handler for that tag. The outer call may run while
   * rendering, so the work belongs in the returned function.
   */
  onPressTag: (tag: string) => () => void;
};

/**
 * Half of it is the corner radius, 18, which makes the button a circle. With the hitSlop of 6 on
 * each side the touch area is 48 wide.
 */
const LIKE = 36;

const styles = StyleSheet.create({
  // The source of a second creation opens over what follows.
  column: { gap: 16, zIndex: 1 },
  head: { gap: 8 },
  titleRow: { flexDirection: "row", alignItems: "flex-start", gap: 12 },
  title: { flex: 1, paddingTop: 4 },
  like: {
    width: LIKE,
    height: LIKE,
    borderRadius: LIKE / 2,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
  },
  texts: { gap: 12 },
});

/** The head of a story's page; in older names a story is a "character". */
export function CharacterDetail({
  character,
  horizontalPadding = 20,
  onPressLike,
  onPressCancelLike,
  onPressCreator,
  onPressTag,
}: StoryHeadProps & { horizontalPadding?: number }) {
  const { colors } = useColors();
  // The target, genre and chat type may be missing, so their names are read with "?." below and
  // the badge list gets undefined for them.
  const { isLiked, target, genre, chatType } = character;
  const isOwn = useCurrentUserStore(({ currentUser }) => currentUser?.zorliUid === character.zorliUid);
  // One flag, isLiked, picks the handler, the pressed state, the icon colour and the fill, so what
  // is shown and what a press does stay in step.
  return (
    <View style={[styles.column, { paddingHorizontal: horizontalPadding }]}>
      <View style={styles.head}>
        <View style={styles.titleRow}>
          <Typo size="xl" weight="semibold" numberOfLines={2} role="heading" style={styles.title}>
            {character.name}
          </Typo>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="좋아요"
            aria-pressed={isLiked}
            hitSlop={6}
            onPress={isLiked ? onPressCancelLike : onPressLike}
            style={[styles.like, { borderColor: colors.border }]}
          >
            <ThemedIcon color={isLiked ? "brand" : "primary"}>
              <Heart fill={isLiked ? colors.brand : "none"} />
            </ThemedIcon>
          </Pressable>
        </View>
        <WorkCreator
          workId={character._id}
          creator={character.creator}
          isOwn={isOwn}
          showAddressIcon={false}
          onPress={() => onPressCreator(character, "item_based")}
        />
      </View>
      <CharacterBadgeList
        isAdult={character.isAdult}
        hasImage={character.hasImage}
        imageCount={character.imageCount}
        target={target?.name}
        genre={genre?.name}
        genreType={genre?.type}
        chatType={chatType?.name}
        originContentTitle={character.originContentTitle}
        endingCount={character.endingCount}
        fanfic={character.fanfic}
      />
      <View style={styles.texts}>
        <CharacterDescription
          id={character._id}
          simpleDescription={character.simpleDescription}
          tags={character.tags}
          onPressTag={onPressTag}
        />
        <CharacterMetricInfo
          totalMessageCount={character.totalMessageCount}
          likeCount={character.likeCount}
          commentCount={character.commentCount}
        />
      </View>
    </View>
  );
}
