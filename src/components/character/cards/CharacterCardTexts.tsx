import { StyleSheet } from "react-native";
import { Typo, type TypoProps } from "@/components/common/design/Typo";

type Props = { name?: string; nameWeight: TypoProps["weight"]; description?: string };

// Two lines: a shorter description leaves the cards of a row in line.
const styles = StyleSheet.create({ description: { minHeight: 40 } });

/** Who stands on a card. */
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
      style={styles.description}
    >
      {description}
    </Typo>
  </>
);
