/*
 * Draws a pressable character card: the thumbnail on top, then an optional visibility badge, the
 * name and description, and the creator. `CharacterCard` holds no state; it turns the list index
 * into a position for its press handler and passes the ranking and image options on to the
 * thumbnail. The creator has a press handler of its own inside the pressable card.
 */
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Pressable, type PressableProps } from "@/components/common/design/Pressable";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import { CreatorInfo } from "@/components/content/CreatorInfo";
import { type Character, visibilityMap } from "@/features/content/records";
import { CharacterCardThumbnail } from "./CharacterCardThumbnail";

/**
 * A missing name or description becomes empty text, and the description keeps its space.
 */
type Props = { name?: string; nameWeight: TypoProps["weight"]; description?: string };

// Always two lines high, which keeps the cards of a row aligned.
const textsStyles = StyleSheet.create({ description: { minHeight: 40 } });

/**
 * One line for the name and at most two for the description limit the height of the texts.
 * `CharacterGridCardList` gives its grid a constant `TEXT_HEIGHT`, so a change of lines or sizes
 * here has to be matched there.
 */
export const CharacterCardTexts = ({ name = "", nameWeight, description = "" }: Props) => (
  <>
    <Typo size="base" leading="none" weight={nameWeight} numberOfLines={1}>
      {name}
    </Typo>
    <Typo
      size="sm"
      leading="paragraph"
      weight="medium"
      fontColor="lineGray1"
      numberOfLines={2}
      style={textsStyles.description}
    >
      {description}
    </Typo>
  </>
);

/**
 * The card sets the omitted props itself. Other `Pressable` props are spread after `role` and
 * `pressedEffect`, so a caller can replace those two.
 */
export type CharacterCardProps = Omit<PressableProps, "children" | "onPress" | "style"> & {
  character: Character;
  /** Width of the card and its square image. */
  imageLength: number;
  /** Starts at 0. */
  index: number;
  showRanking?: boolean;
  showCreatorInfo?: boolean;
  /**
   * With the badge shown, a character without a visibility is labelled as "public".
   */
  showVisibility?: boolean;
  /** True in a grid, false in a row. */
  isVertical?: boolean;
  useGif?: boolean;
  /** `position` starts at 1. */
  onPressCard: (character: Character, position: number) => void;
  /**
   * The creator keeps its press handler without this callback, but a press then calls nothing.
   */
  onPressCreator?: (character: Character) => void;
};

/**
 * `flex-start` keeps the badge and the creator as wide as their content. Stretched, the creator's
 * press area would span the whole card and take presses meant for the card.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  texts: { gap: 4 },
  visibility: { alignItems: "flex-start", marginBottom: 4 },
  creator: { alignSelf: "flex-start" },
});

/** Character card of a grid or row. `components/story` has the one for stories. */
export function CharacterCard({
  character,
  imageLength,
  index,
  showRanking = false,
  showCreatorInfo = true,
  showVisibility = false,
  isVertical = false,
  useGif = false,
  onPressCard,
  onPressCreator,
  ...props
}: CharacterCardProps) {
  const { name, simpleDescription, creator, visibility } = character;
  return (
    <Pressable
      role="link"
      pressedEffect
      {...props}
      style={[styles.card, { width: imageLength }]}
      onPress={() => onPressCard(character, index + 1)}
    >
      <CharacterCardThumbnail
        imageLength={imageLength}
        character={character}
        index={index}
        isVertical={isVertical}
        showRanking={showRanking}
        useGif={useGif}
      />
      <View style={styles.texts}>
        {showVisibility && (
          <View style={styles.visibility}>
            <Badge type="secondary" label={visibilityMap[visibility ?? "public"]} />
          </View>
        )}
        <CharacterCardTexts name={name} nameWeight="medium" description={simpleDescription} />
        {showCreatorInfo && (
          <CreatorInfo
            name={creator?.nickname ?? ""}
            isCertified={creator?.isCertifiedCreator}
            onPress={() => onPressCreator?.(character)}
            style={styles.creator}
          />
        )}
      </View>
    </Pressable>
  );
}
