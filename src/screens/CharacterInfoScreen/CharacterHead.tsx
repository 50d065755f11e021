/*
 * Lays out the head of a character's page from one character record: name, creator, badges,
 * description and counts. `CharacterDetail` unpacks the record and passes plain values to the
 * badge list, which decides what to show. It holds no state, and presses on the creator or a tag
 * go to the handlers of the parent.
 */
import ImageIcon from "lucide-react-native/icons/image";
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import type { IconComponent } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { CharacterDescription } from "@/components/content/CharacterDescription";
import { CharacterMetricInfo } from "@/components/content/Metric";
import { AdultBadge, FanficBadge } from "@/components/content/WorkBadges";
import { WorkCreator } from "@/components/content/WorkCreator";
import type { Character } from "@/features/content/records";

/**
 * The optional fields may be missing from the record, but `genreType` is required, because it
 * decides which genre badge is drawn.
 */
type CharacterBadgeListProps = {
  isAdult: boolean;
  hasImage: boolean;
  imageCount: number;
  target?: string;
  genre?: string;
  genreType: string;
  originContentTitle?: string;
};

/**
 * Also acts as the filter for the target badge: a value that isn't a key here finds no label, so
 * no badge is drawn.
 */
const TARGETS: Record<string, string> = { female: "여성향", male: "남성향" };

/**
 * The badges wrap onto further lines when they don't fit. `zIndex` ranks a view among its
 * siblings, so the row needs its own value to lie over the texts that follow it inside the column.
 */
const badgeListStyles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: 8, zIndex: 1 },
});

function CharacterBadgeList({
  isAdult,
  hasImage,
  imageCount,
  target = "",
  genre = "",
  genreType,
  originContentTitle = "",
}: CharacterBadgeListProps) {
  // The two genre badges exclude each other. A genre of type "fanfic" passes its name to
  // `FanficBadge`, with the original work's title; another type shows the name in an outline
  // badge, or nothing without a name. A character without a genre arrives here as "romance" and so
  // counts as no fanfic.
  const isFanfic = genreType === "fanfic";
  return (
    <View style={badgeListStyles.row}>
      {isAdult && <AdultBadge />}
      {hasImage && (
        <Badge type="outline" label={`이미지 ${imageCount}장`} leftIcon={ImageIcon as IconComponent} />
      )}
      {TARGETS[target] && <Badge type="outline" label={TARGETS[target]} />}
      {genre && !isFanfic ? <Badge type="outline" label={genre} /> : null}
      {isFanfic && <FanficBadge genre={genre} originContentTitle={originContentTitle} />}
    </View>
  );
}

type CharacterDetailProps = {
  character: Character;
  /**
   * The second argument is the set type; the head passes "item_based" for a press on the creator.
   */
  onPressCreator: (character: Character, setType: string) => void;
  /**
   * Curried: called with a tag, it returns the handler for that tag.
   */
  onPressTag: (tag: string) => () => void;
};

const detailStyles = StyleSheet.create({
  // The opened `FanficBadge` overlaps the following blocks.
  column: { gap: 16, paddingHorizontal: 20, zIndex: 1 },
  head: { gap: 8 },
  texts: { gap: 12 },
});

/** Title, creator, badges and description of a character. */
export const CharacterDetail = ({ character, onPressCreator, onPressTag }: CharacterDetailProps) => (
  <View style={detailStyles.column}>
    <View style={detailStyles.head}>
      <Typo size="xl" leading="none" weight="semibold" role="heading">
        {character.name}
      </Typo>
      <WorkCreator
        workId={character._id}
        creator={character.creator}
        isOwn={character.isMyContent}
        onPress={() => onPressCreator(character, "item_based")}
      />
    </View>
    <CharacterBadgeList
      isAdult={false}
      hasImage={character.imageCount > 0}
      imageCount={character.imageCount}
      target={character.target}
      genre={character.genre?.name}
      genreType={character.genre?.type ?? "romance"}
      originContentTitle={character.originContentTitle}
    />
    <View style={detailStyles.texts}>
      <CharacterDescription
        id={character._id}
        simpleDescription={character.simpleDescription}
        reservesEmptyLine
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
