import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable, type PressableProps } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { type Story, visibilityMap } from "@/features/content/records";
import { CharacterCardMatchedTags } from "./CharacterCardMatchedTags";
import { CharacterCardMeta } from "./CharacterCardMeta";
import { CharacterCardThumbnail } from "./CharacterCardThumbnail";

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
