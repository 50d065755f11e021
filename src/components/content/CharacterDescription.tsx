/*
 * Shows a work's short description with its tags below as pressable links, and renders nothing if
 * there is neither.
 */
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";

type Props = {
  id: string;
  simpleDescription: string;
  /**
   * Must not repeat a tag, because the tag is part of the React key.
   */
  tags?: string[];
  /**
   * Called for each tag while rendering; only the function it returns runs on a press.
   */
  onPressTag: (tag: string) => () => void;
  /** Reserves the line of an empty description. */
  reservesEmptyLine?: boolean;
};

const styles = StyleSheet.create({
  column: { gap: 4 },
  tags: { flexDirection: "row", flexWrap: "wrap", gap: 4 },
});
const text = { size: "base", leading: "paragraph", weight: "medium" } as const;

export function CharacterDescription({
  id,
  simpleDescription,
  tags = [],
  onPressTag,
  reservesEmptyLine,
}: Props) {
  // A single space is truthy, so it passes the checks below and takes up a line of text; an empty
  // string is left out.
  const description = simpleDescription || (reservesEmptyLine ? " " : "");
  if (!description && !tags.length) return null;
  return (
    <View style={styles.column}>
      {description ? (
        <Typo {...text} fontColor="primary">
          {description}
        </Typo>
      ) : null}
      {tags.length > 0 && (
        <View style={styles.tags}>
          {tags.map((tag) => (
            <Pressable key={`${id}-${tag}`} accessibilityRole="link" onPress={onPressTag(tag)}>
              <Typo {...text} fontColor="lineGray1">{`#${tag}`}</Typo>
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}
