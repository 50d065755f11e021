/*
 * Draws five faces as a radio group for choosing a satisfaction score. The component keeps no
 * state: the parent passes the score and gets the pressed one through onPressScore.
 */
import Angry from "lucide-react-native/icons/angry";
import Frown from "lucide-react-native/icons/frown";
import Laugh from "lucide-react-native/icons/laugh";
import Meh from "lucide-react-native/icons/meh";
import Smile from "lucide-react-native/icons/smile";
import { StyleSheet } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

type Props = { score: number; onPressScore: (score: number) => void };

/** From 1 to 5. */
const FACES = [
  { label: "매우 불만족", icon: <Angry /> },
  { label: "불만족", icon: <Frown /> },
  { label: "보통", icon: <Meh /> },
  { label: "만족", icon: <Smile /> },
  { label: "매우 만족", icon: <Laugh /> },
];

const styles = StyleSheet.create({ faces: { marginHorizontal: 32 } });

/**
 * A face's score is its index in FACES plus one, so the list must stay ordered from worst to best.
 * With a score of 4 the face at index 3 is checked and coloured; a score of 0 matches none.
 */
export const ScoreFaces = ({ score, onPressScore }: Props) => (
  <HStack role="radiogroup" aria-label="만족도" justifyContent="space-between" style={styles.faces}>
    {FACES.map(({ label, icon }, index) => (
      <ThemedIcon.Pressable
        key={label}
        role="radio"
        aria-label={label}
        aria-checked={score === index + 1}
        width={40}
        color={score === index + 1 ? "brand" : "lineGray3"}
        onPress={() => onPressScore(index + 1)}
      >
        {icon}
      </ThemedIcon.Pressable>
    ))}
  </HStack>
);
