/*
 * Draws one option of a radio group as a pressable row, with a check icon when it is chosen. It
 * keeps no state: the caller passes isChosen and updates it in answer to onPress, which also fires
 * for a row already chosen.
 */
import CircleCheck from "lucide-react-native/icons/circle-check";
import { StyleSheet } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

type Props = { title: string; isChosen: boolean; onPress: () => void };

const styles = StyleSheet.create({
  row: { height: 40, flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});

export const ChoiceRow = ({ title, isChosen, onPress }: Props) => (
  <Pressable role="radio" aria-checked={isChosen} aria-label={title} onPress={onPress} style={styles.row}>
    <Typo size="sm" weight="medium">
      {title}
    </Typo>
    {isChosen && (
      <ThemedIcon color="brandStroke" width={24}>
        <CircleCheck />
      </ThemedIcon>
    )}
  </Pressable>
);
