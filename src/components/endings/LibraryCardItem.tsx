/*
 * Draws one card of the library grid and defines the grid measures, modes and outcome types that
 * the sheet and its footer share. CardItem keeps no state: it works out from the mode and the
 * selections whether it is checked or locked, and passes its id to the handler for that mode.
 * Selecting acts as a radio button, deleting as a checkbox.
 */
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { RadioButton } from "@/components/common/forms/RadioButton";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import { Checkbox } from "@/components/common/popups/Checkbox";
import { EndingCardFrontFace } from "@/components/endingCard/EndingCardFrontFace";
import { CARD_RADIUS } from "@/components/endingCard/geometry";
import type { EndingCardInfo } from "@/features/collectedEndings/records";

export const NUM_COLUMNS = 2;
export const GAP = 10;
/**
 * Padding at the left and right of a row, also used by the footer to line up with the grid. The
 * card width is computed from it, so the two must stay in step.
 */
export const MARGIN = 16;
/** Distance of the radio button and checkbox from the card's corner. */
const INDICATOR_OFFSET = 12;

export type LibraryMode = "select" | "delete";

/**
 * On a failure, selectedImageId is the card that was chosen, not the one that is still primary.
 */
export type PrimaryOutcome = { resultStatus: "success" | "fail"; selectedImageId: string };
export type DeleteOutcome = {
  deleteCount: number;
  resultStatus: "success" | "fail";
  selectedImageIds: string[];
};

const styles = StyleSheet.create({
  radio: { position: "absolute", top: INDICATOR_OFFSET, right: INDICATOR_OFFSET, pointerEvents: "none" },
  checkbox: { position: "absolute", top: INDICATOR_OFFSET, left: INDICATOR_OFFSET, pointerEvents: "none" },
  overlay: {
    alignItems: "center",
    justifyContent: "center",
    borderRadius: CARD_RADIUS,
    backgroundColor: "rgba(255, 255, 255, 0.6)",
  },
});

/**
 * The radio button and checkbox only show state. Their wrappers ignore touches, so a press lands
 * on the card around them and is handled once.
 */
const noop = () => {};

type Props = {
  card: EndingCardInfo;
  /** Counted from 1. */
  number: number;
  mode: LibraryMode;
  primaryCardId: string;
  /**
   * When omitted or undefined, the primary card's id takes its place, so a card is marked before
   * the user has chosen any.
   */
  selectedId?: string;
  selectedIds: string[];
  onSelectCard: (id: string) => void;
  onToggleDeleteSelect: (id: string) => void;
};

/** A card to select or delete. The default card can't be deleted. */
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
  // Only an explicit false locks a card. If isCustom is undefined, the card can be ticked and is
  // labelled as the user's own.
  const isLocked = isDeleting && card.isCustom === false;
  const isChecked = isDeleting ? selectedIds.includes(card._id) : card._id === selectedId;
  // Two cards, the gap and both margins fill a row. At a width of 375, (375 - 32 - 10) / 2 is
  // 166.5, and rounding down to 166 keeps the row from growing wider than the window.
  return (
    <Pressable
      role={isDeleting ? "checkbox" : "radio"}
      aria-checked={isChecked}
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
        <View style={[layout.absoluteFill, styles.overlay]}>
          <Typo weight="semibold" fontColor="blackAllMode" textAlign="center">
            {"제작자 이미지\n삭제 불가"}
          </Typo>
        </View>
      )}
      {isDeleting && !isLocked && (
        <View aria-hidden style={styles.checkbox}>
          <Checkbox checked={isChecked} onPress={noop} />
        </View>
      )}
      {!isDeleting && isChecked && (
        <View aria-hidden style={styles.radio}>
          <RadioButton
            selected
            onPress={noop}
            borderColor={{ selected: "brandStroke" }}
            dotColor="brandStroke"
          />
        </View>
      )}
    </Pressable>
  );
}
