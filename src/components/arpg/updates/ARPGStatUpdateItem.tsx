/*
 * Lays out one stat change as a row: name, old value in gray, arrow, new value. It prints the
 * numbers as given, without comparing them.
 */
import { StyleSheet } from "react-native";
import { DoubleColorArrow, type DoubleColorArrowType } from "@/components/arpg/frames/DoubleColorArrow";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";

type Props = { statName?: string; beforeValue: number; afterValue: number; type: DoubleColorArrowType };

/**
 * The fixed name width and the minimum value width line up the columns of stacked rows, as long as
 * the numbers fit within 40.
 */
const styles = StyleSheet.create({
  name: { width: 120 },
  value: { minWidth: 40, textAlign: "center" },
});

export const ARPGStatUpdateItem = ({ statName, beforeValue, afterValue, type }: Props) => (
  <HStack alignItems="center" justifyContent="center" gap={12}>
    <Typo weight="medium" style={styles.name}>
      {statName}
    </Typo>
    <HStack alignItems="center" gap={8}>
      <Typo weight="medium" fontColor="lineGray1" style={styles.value}>
        {beforeValue}
      </Typo>
      <DoubleColorArrow type={type} />
      <Typo weight="medium" style={styles.value}>
        {afterValue}
      </Typo>
    </HStack>
  </HStack>
);
