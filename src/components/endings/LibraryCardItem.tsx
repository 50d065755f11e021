import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import { Checkbox } from "@/components/common/popups/Checkbox";
import { RadioButton } from "@/components/common/sheets/RadioButton";
import { EndingCardFrontFace } from "@/components/endingCard/EndingCardFrontFace";
import { CORNER } from "@/components/endingCard/geometry";
import type { EndingCardInfo } from "@/features/collectedEndings/records";

export const NUM_COLUMNS = 2;
/** Between the cards, in both directions. */
export const GAP = 10;
export const MARGIN = 16;
/** From a card's corner to its mark. */
const INDICATOR_OFFSET = 12;

/** What a tap on a card does. */
export type LibraryMode = "select" | "delete";

export type PrimaryOutcome = { resultStatus: "success" | "fail"; selectedImageId: string };
export type DeleteOutcome = {
  deleteCount: number;
  resultStatus: "success" | "fail";
  selectedImageIds: string[];
};

const styles = StyleSheet.create({
  radio: { position: "absolute", top: INDICATOR_OFFSET, right: INDICATOR_OFFSET, pointerEvents: "none" },
  tick: { position: "absolute", top: INDICATOR_OFFSET, left: INDICATOR_OFFSET, pointerEvents: "none" },
  veil: {
    alignItems: "center",
    justifyContent: "center",
    borderRadius: CORNER,
    backgroundColor: "rgba(255, 255, 255, 0.6)",
  },
});

const nothing = () => {};

type Props = {
  card: EndingCardInfo;
  /** Its place, from 1 on. */
  number: number;
  mode: LibraryMode;
  primaryCardId: string;
  selectedId?: string;
  selectedIds: string[];
  onSelectCard: (id: string) => void;
  onToggleDeleteSelect: (id: string) => void;
};

/** One card of an epilogue, to choose or to delete. The story's own stays. */
export function CardItem({
  card,
  number,
  mode,
  primaryCardId,
  selectedId = primaryCardId,
  selectedIds,
  onSelectCard,
  onToggleDeleteSelect,
}: Props) {
  const { width } = useWindowFrame();
  const isDeleting = mode === "delete";
  const isLocked = isDeleting && card.isCustom === false;
  const isMarked = isDeleting ? selectedIds.includes(card._id) : card._id === selectedId;
  return (
    <Pressable
      role={isDeleting ? "checkbox" : "radio"}
      aria-checked={isMarked}
      accessibilityLabel={`${card.isCustom === false ? "제작자" : "나만의"} 엔딩 이미지 ${number}`}
      disabled={isLocked}
      onPress={() => (isDeleting ? onToggleDeleteSelect : onSelectCard)(card._id)}
    >
      <EndingCardFrontFace
        width={Math.floor((width - 2 * MARGIN - GAP) / NUM_COLUMNS)}
        imageUrl={card.endingImageUrl ?? ""}
        rarity={{ imageUrl: card.rarityImageUrl, width: 70 }}
        rank={{ imageUrl: card.clearRankingImageUrl, width: 37 }}
        statBadge={{ stats: card.stats, bottom: 10, left: 8 }}
      />
      {isLocked && (
        <View style={[layout.absoluteFill, styles.veil]}>
          <Typo weight="semibold" fontColor="blackAllMode" textAlign="center">
            {"제작자 이미지\n삭제 불가"}
          </Typo>
        </View>
      )}
      {isDeleting && !isLocked && (
        <View aria-hidden style={styles.tick}>
          <Checkbox checked={isMarked} onPress={nothing} />
        </View>
      )}
      {!isDeleting && isMarked && (
        <View aria-hidden style={styles.radio}>
          <RadioButton
            selected
            onPress={nothing}
            borderColor={{ selected: "brandStroke" }}
            dotColor="brandStroke"
          />
        </View>
      )}
    </Pressable>
  );
}
