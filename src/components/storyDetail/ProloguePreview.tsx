/*
 * Shows the chosen beginning of a story and, below it, a preview of its prologue that can be
 * folded. Both parts read the same starting set, so a new choice changes the name and the text
 * together. It keeps no state: folding and choosing are passed up, and useStartingSetChoice gives
 * values of the kind it needs.
 */
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { PrologueMarkdown } from "@/components/common/markdown/novel/PrologueMarkdown";
import { CollapsableView } from "@/components/content/CollapsableView";
import { Divider } from "@/components/home/spacers";
import type { StartingSet } from "@/features/content/records";
import { CharacterStartingSet } from "./CharacterStartingSet";

type Props = {
  /** True: the whole prologue shows. */
  collapsed: boolean;
  /**
   * Whether there is more than one beginning, not whether there is one at all; it is passed on to
   * the row that shows the name.
   */
  hasStartingSet: boolean;
  /**
   * May be absent, as when a story has no beginnings. The name and the prologue then fall back to
   * an empty string and the layout stays.
   */
  startingSet?: StartingSet;
  onPressCollapseButton: () => void;
  onPressStartingSet: () => void;
};

const styles = StyleSheet.create({
  preview: { gap: 24 },
  choice: { gap: 12, paddingHorizontal: 20 },
  title: { paddingHorizontal: 20, paddingVertical: 24 },
  text: { paddingHorizontal: 4 },
});

/** How a story begins, and the choice among its beginnings. */
export function ProloguePreview({
  collapsed,
  hasStartingSet,
  startingSet,
  onPressCollapseButton,
  onPressStartingSet,
}: Props) {
  // The preview takes the first initial message alone; later ones don't show here, and an empty
  // list gives an empty text. The heading sits inside the collapsable content, so it belongs to
  // the part that folds.
  return (
    <View style={styles.preview}>
      <View style={styles.choice}>
        <Typo size="md" weight="medium" fontColor="lineGray2">
          시작 설정
        </Typo>
        <CharacterStartingSet
          currentStartingSet={startingSet?.name ?? ""}
          hasStartingSet={hasStartingSet}
          onPressStartingSet={onPressStartingSet}
        />
      </View>
      <CollapsableView
        collapsed={collapsed}
        onPressCollapseButton={onPressCollapseButton}
        content={
          <>
            <Divider />
            <Typo size="lg" weight="semibold" role="heading" style={styles.title}>
              프롤로그 미리보기
            </Typo>
            <View style={styles.text}>
              <PrologueMarkdown contents={startingSet?.initialMessages[0] ?? ""} />
            </View>
          </>
        }
      />
    </View>
  );
}
