/*
 * Renders one row of a judge breakdown: a label, a two-coloured arrow of the given type and a
 * number.
 */
import { StyleSheet } from "react-native";
import { DoubleColorArrow, type DoubleColorArrowType } from "@/components/arpg/frames/DoubleColorArrow";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";

/**
 * Fixed widths keep the arrows and numbers of rows below one another in line, and right alignment
 * does the same for numbers with different digit counts.
 */
const styles = StyleSheet.create({ label: { width: 200 }, value: { width: 40, textAlign: "right" } });

export const ARPGJudgeItem = ({
  label,
  value,
  type,
}: {
  label: string;
  value: number;
  type: DoubleColorArrowType;
}) => (
  <HStack alignItems="center" justifyContent="center">
    <Typo size="sm" fontColor="lineGray1" style={styles.label}>
      {label}
    </Typo>
    <DoubleColorArrow type={type} />
    <Typo size="sm" weight="medium" style={styles.value}>
      {value}
    </Typo>
  </HStack>
);
