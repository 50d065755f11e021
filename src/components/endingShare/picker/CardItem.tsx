/*
 * Draws one ending as a selectable card that reports its id when pressed. Selection is owned by
 * the parent, which passes `isSelected` back down.
 */
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { RadioButton } from "@/components/common/sheets/RadioButton";
import { EndingCardFrontFace } from "@/components/endingCard/EndingCardFrontFace";
import type { Epilogue } from "@/features/collectedEndings/records";

const styles = StyleSheet.create({
  // The mark may lie on a rank's.
  mark: {
    position: "absolute",
    top: 12,
    right: 12,
    borderRadius: 10,
    backgroundColor: "#fff",
    boxShadow: "0px 0px 0px 3px #fff",
    pointerEvents: "none",
  },
});

type Props = {
  epilogue: Epilogue;
  itemWidth: number;
  isSelected: boolean;
  onPressCard: (id: string) => void;
};

/**
 * The card itself acts as the radio button for touch and screen readers. The mark appears on a
 * selected card only, is hidden from screen readers, and lets touches through to the card below.
 */
export function CardItem({ epilogue, itemWidth, isSelected, onPressCard }: Props) {
  const { _id, title, endingCardCount, primaryEndingCard: card } = epilogue;
  // Reports the id in either state; whether a second press clears the selection is up to the
  // parent.
  const press = () => onPressCard(_id);
  return (
    <Pressable role="radio" aria-checked={isSelected} accessibilityLabel={title} onPress={press}>
      <EndingCardFrontFace
        width={itemWidth}
        imageUrl={card.endingImageUrl ?? ""}
        endingCardCount={{ value: endingCardCount, bottom: 10, right: 8 }}
        rarity={{ imageUrl: card.rarityImageUrl, width: 70 }}
        rank={{ imageUrl: card.clearRankingImageUrl, width: 37 }}
      />
      {isSelected && (
        <View aria-hidden style={styles.mark}>
          <RadioButton
            selected
            onPress={press}
            borderColor={{ selected: "brandStroke" }}
            dotColor="brandStroke"
          />
        </View>
      )}
    </Pressable>
  );
}
