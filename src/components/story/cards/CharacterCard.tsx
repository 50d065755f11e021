import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable, type PressableProps } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { CertifiedCreatorIcon } from "@/components/common/icons/appIcons";
import { type Story, visibilityMap } from "@/features/content/records";
import { formatNumberWithMillion } from "@/lib/formatNumber";
import { CharacterCardThumbnail } from "./CharacterCardThumbnail";

/** The keywords of the reader's taste that a story meets. */
const CharacterCardMatchedTags = ({ tagNames }: { tagNames: string[] }) => (
  <Typo size="xs" leading="none" weight="medium" fontColor="brand" numberOfLines={1}>
    {tagNames.join(" · ")}
  </Typo>
);

type Props = {
  character: { totalMessageCount?: number; creator?: Partial<Story["creator"]> };
  showCreatorInfo?: boolean;
  /** Opens the author. */
  onPress?: () => void;
};

const HEIGHT = 14;
/** Whoever misses it opens the story. */
const HIT_SLOP = { top: 5, bottom: 5 };

const CharacterCardMetaStyles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", height: HEIGHT },
  text: { flexShrink: 1, lineHeight: HEIGHT },
  // With its margins as wide as the line is high.
  dot: { width: 1, height: 1, flexShrink: 0, marginHorizontal: (HEIGHT - 1) / 2 },
  creator: { flex: 1, flexDirection: "row", alignItems: "center", gap: 2 },
  icon: { flexShrink: 0 },
});

/** How much a story is played, and by whom it is. */
export function CharacterCardMeta({
  character: { totalMessageCount, creator },
  showCreatorInfo = true,
  onPress,
}: Props) {
  const { colors } = useColors();
  const author = (
    <>
      <Typo
        size="xs"
        leading="none"
        fontColor="mutedForeground"
        numberOfLines={1}
        style={CharacterCardMetaStyles.text}
      >
        {creator?.nickname ?? ""}
      </Typo>
      {creator?.isCertifiedCreator && (
        <CertifiedCreatorIcon
          width={HEIGHT}
          height={HEIGHT}
          color={colors.brand}
          style={CharacterCardMetaStyles.icon}
        />
      )}
    </>
  );
  return (
    <View style={CharacterCardMetaStyles.row}>
      <Typo
        size="xs"
        leading="none"
        fontColor="mutedForeground"
        numberOfLines={1}
        style={CharacterCardMetaStyles.text}
      >
        {formatNumberWithMillion(totalMessageCount)}
      </Typo>
      {showCreatorInfo && (
        <View style={[CharacterCardMetaStyles.dot, { backgroundColor: colors.lineGray2 }]} />
      )}
      {showCreatorInfo &&
        (onPress ? (
          <Pressable
            role="link"
            // The story's page links to the author, too.
            tabIndex={-1}
            hitSlop={HIT_SLOP}
            style={CharacterCardMetaStyles.creator}
            onPress={onPress}
          >
            {author}
          </Pressable>
        ) : (
          <View style={CharacterCardMetaStyles.creator}>{author}</View>
        ))}
    </View>
  );
}

export type CharacterCardProps = Omit<PressableProps, "children" | "onPress" | "style"> & {
  /** A story, in older words. */
  character: Story;
  imageWidth: number;
  imageHeight: number;
  /** Its place in the list, from 0. */
  index: number;
  showRanking?: boolean;
  showCreatorInfo?: boolean;
  showVisibility?: boolean;
  showMatchedTags?: boolean;
  /** In a grid rather than in a row. */
  isVertical?: boolean;
  useGif?: boolean;
  /** Lists add what they know of the card's place. */
  onPressCard?: (story: Story, index: number) => void;
  onPressCreator?: (story: Story) => void;
};

const styles = StyleSheet.create({
  card: { gap: 8 },
  texts: { gap: 4, paddingLeft: 2 },
  badge: { alignItems: "flex-start", marginBottom: 4 },
  name: { minHeight: 20, lineHeight: 20 },
  placeholder: { backgroundColor: "transparent", borderWidth: 1 },
});

/** One story in a grid or a row. */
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
  const { name, matchedTagNames = [], original, visibility } = character;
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
