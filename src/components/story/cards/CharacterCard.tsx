/*
 * Renders a story as a pressable card: the cover on top, then an optional visibility badge, the
 * name, matched tags and a line with the message count and creator. The card passes the story and
 * its index on to the thumbnail and gives both back to `onPressCard` on a press. The creator line
 * has a press target of its own, which reports the story through `onPressCreator`.
 */
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable, type PressableProps } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { CertifiedCreatorIcon } from "@/components/common/icons/appIcons";
import { type Story, visibilityMap } from "@/features/content/records";
import { formatNumberWithMillion } from "@/lib/formatNumber";
import { CharacterCardThumbnail } from "./CharacterCardThumbnail";

/** Keywords of the user's taste that the story matches. */
const CharacterCardMatchedTags = ({ tagNames }: { tagNames: string[] }) => (
  <Typo size="xs" leading="none" weight="medium" fontColor="brand" numberOfLines={1}>
    {tagNames.join(" · ")}
  </Typo>
);

type Props = {
  /**
   * The fields are optional, so a partly loaded story can be shown: a missing nickname becomes an
   * empty string, and a missing certification just leaves out the icon.
   */
  character: { totalMessageCount?: number; creator?: Partial<Story["creator"]> };
  showCreatorInfo?: boolean;
  /** Opens the creator's profile. */
  onPress?: () => void;
};

/**
 * Sets the height of the row, the line height of its text and the size of the certified icon, so
 * that they line up.
 */
const META_HEIGHT = 14;
/**
 * Enlarges the touch area to 5 + 14 + 5 = 24 high without changing the layout.
 */
const HIT_SLOP = { top: 5, bottom: 5 };

/**
 * The dot's margins come to (14 - 1) / 2 = 6.5 on each side, which with its own width of 1 makes
 * 14. Text may shrink, while the dot and icon keep their size next to a long nickname.
 */
const metaStyles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", height: META_HEIGHT },
  text: { flexShrink: 1, lineHeight: META_HEIGHT },
  // Centres the dot in a square as high as the line.
  dot: { width: 1, height: 1, flexShrink: 0, marginHorizontal: (META_HEIGHT - 1) / 2 },
  creator: { flex: 1, flexDirection: "row", alignItems: "center", gap: 2 },
  icon: { flexShrink: 0 },
});

/** Number of messages and the creator. */
export function CharacterCardMeta({
  character: { totalMessageCount, creator },
  showCreatorInfo = true,
  onPress,
}: Props) {
  const { colors } = useColors();
  // Built once because it goes into either a link or a plain view below.
  const creatorName = (
    <>
      <Typo size="xs" leading="none" fontColor="mutedForeground" numberOfLines={1} style={metaStyles.text}>
        {creator?.nickname ?? ""}
      </Typo>
      {creator?.isCertifiedCreator && (
        <CertifiedCreatorIcon
          width={META_HEIGHT}
          height={META_HEIGHT}
          color={colors.brand}
          style={metaStyles.icon}
        />
      )}
    </>
  );
  // The creator is a link if `onPress` is given and a plain view otherwise, with the same style in
  // both cases. Turning off `showCreatorInfo` removes the dot too, which leaves the count alone.
  return (
    <View style={metaStyles.row}>
      <Typo size="xs" leading="none" fontColor="mutedForeground" numberOfLines={1} style={metaStyles.text}>
        {formatNumberWithMillion(totalMessageCount)}
      </Typo>
      {showCreatorInfo && <View style={[metaStyles.dot, { backgroundColor: colors.lineGray2 }]} />}
      {showCreatorInfo &&
        (onPress ? (
          <Pressable
            role="link"
            // Skipped by the keyboard, since the story's page also links to the creator.
            tabIndex={-1}
            hitSlop={HIT_SLOP}
            style={metaStyles.creator}
            onPress={onPress}
          >
            {creatorName}
          </Pressable>
        ) : (
          <View style={metaStyles.creator}>{creatorName}</View>
        ))}
    </View>
  );
}

/**
 * The omitted props are those the card sets itself. Other `Pressable` props may be given and are
 * passed through.
 */
export type CharacterCardProps = Omit<PressableProps, "children" | "onPress" | "style"> & {
  /** The story. Props and events call it "character". */
  character: Story;
  /**
   * Also the width of the whole card, so the texts wrap at the edge of the cover.
   */
  imageWidth: number;
  imageHeight: number;
  /** Starts at 0. */
  index: number;
  /**
   * Passed on to the thumbnail, which derives the rank from `index`.
   */
  showRanking?: boolean;
  /**
   * False drops the whole line below the name, message count included. The same flag of
   * `CharacterCardMeta` keeps the count.
   */
  showCreatorInfo?: boolean;
  /**
   * Adds a badge above the name. A story without a `visibility` is labelled as public.
   */
  showVisibility?: boolean;
  showMatchedTags?: boolean;
  /** True in a grid, false in a row. */
  isVertical?: boolean;
  useGif?: boolean;
  onPressCard?: (story: Story, index: number) => void;
  onPressCreator?: (story: Story) => void;
};

/**
 * The name takes up to two lines of 20 each, and the minimum height keeps one line's space when it
 * is empty.
 */
const styles = StyleSheet.create({
  card: { gap: 8 },
  texts: { gap: 4, paddingLeft: 2 },
  badge: { alignItems: "flex-start", marginBottom: 4 },
  name: { minHeight: 20, lineHeight: 20 },
  placeholder: { backgroundColor: "transparent", borderWidth: 1 },
});

/** Story card of a grid or row. */
export function CharacterCard({
  character,
  imageWidth,
  imageHeight,
  index,
  showRanking = false,
  showCreatorInfo = true,
  showVisibility = false,
  showMatchedTags = false,
  isVertical = false,
  useGif = false,
  onPressCard,
  onPressCreator,
  ...props
}: CharacterCardProps) {
  const { colors } = useColors();
  // The default covers a story without matched tags, so the length check below works on an empty
  // list.
  const { name, matchedTagNames = [], original, visibility } = character;
  // The order of the props matters: `role` and `pressedEffect` come before the spread and can be
  // overridden by the caller, while `style` and `onPress` come after it and can't.
  return (
    <Pressable
      role="link"
      pressedEffect
      {...props}
      style={[styles.card, { width: imageWidth }]}
      onPress={() => onPressCard?.(character, index)}
    >
      <CharacterCardThumbnail
        imageWidth={imageWidth}
        imageHeight={imageHeight}
        character={character}
        index={index}
        useGif={useGif}
        isVertical={isVertical}
        showRanking={showRanking}
        isOriginal={original?.isOriginal}
        skeletonStyle={[styles.placeholder, { borderColor: colors.primaryForeground }]}
      />
      <View style={styles.texts}>
        {showVisibility && (
          <View style={styles.badge}>
            <Badge type="secondary" label={visibilityMap[visibility ?? "public"]} />
          </View>
        )}
        <Typo size="sm" weight="medium" numberOfLines={2} style={styles.name}>
          {name ?? ""}
        </Typo>
        {showMatchedTags && matchedTagNames.length > 0 && (
          <CharacterCardMatchedTags tagNames={matchedTagNames} />
        )}
        {showCreatorInfo && (
          <CharacterCardMeta character={character} onPress={() => onPressCreator?.(character)} />
        )}
      </View>
    </Pressable>
  );
}
