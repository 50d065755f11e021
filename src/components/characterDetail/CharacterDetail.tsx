/*
 * Lays out the head of a character's page in one column, from name and creator through badges to
 * description and counts. Everything shown comes from the one `character` record passed in; no
 * state is kept and nothing is fetched. Presses leave through the two callbacks, so the parent
 * decides where they lead.
 */
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { CharacterDescription } from "@/components/content/CharacterDescription";
import { CharacterMetricInfo } from "@/components/content/Metric";
import { WorkCreator } from "@/components/content/WorkCreator";
import type { Character } from "@/features/content/records";
import { CharacterBadgeList } from "./CharacterBadgeList";

type Props = {
  character: Character;
  /**
   * Receives the whole character, not just its creator. The head passes "item_based" as `setType`.
   */
  onPressCreator: (character: Character, setType: string) => void;
  /**
   * Curried: the call with a tag returns the handler to run on press. Wrapping it as `() =>
   * onPressTag(tag)` would build that handler and drop it, so the press would do nothing.
   */
  onPressTag: (tag: string) => () => void;
};

const styles = StyleSheet.create({
  // The source of a second creation opens over what follows.
  column: { gap: 16, paddingHorizontal: 20, zIndex: 1 },
  head: { gap: 8 },
  texts: { gap: 12 },
});

/** The head of a character's page. */
export const CharacterDetail = ({ character, onPressCreator, onPressTag }: Props) => (
  <View style={styles.column}>
    <View style={styles.head}>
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
    <View style={styles.texts}>
      <CharacterDescription
        id={character._id}
        simpleDescription={character.simpleDescription}
        keepsLine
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
