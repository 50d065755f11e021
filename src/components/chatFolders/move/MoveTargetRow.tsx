/*
 * Draws one choice of a radio group around whatever content it is given. It keeps no state:
 * `isChosen` sets both the toggle and `aria-checked`, and the parent must clear the other rows.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { RadioToggle } from "@/components/common/design/RadioGroup";
import { HStack } from "@/components/common/design/stacks/HStack";

type Props = { label: string; isChosen: boolean; onChoose: () => void; children: ReactNode };

const styles = StyleSheet.create({ row: { minHeight: 72, paddingHorizontal: 20 } });

export const MoveTargetRow = ({ label, isChosen, onChoose, children }: Props) => (
  <HStack.Pressable
    role="radio"
    aria-checked={isChosen}
    accessibilityLabel={label}
    alignItems="center"
    gap={12}
    style={styles.row}
    onPress={onChoose}
  >
    <RadioToggle checked={isChosen} />
    {children}
  </HStack.Pressable>
);
