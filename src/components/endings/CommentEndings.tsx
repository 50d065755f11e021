/*
 * Supplies the ending parts of story comments: the small card inside a comment, the picker used
 * while editing, and the full-size dialog. The card and the picker reach the comment code through
 * `commentEndings`, while the dialog is exported by itself and is open as long as it is given a
 * card. The picker keeps only whether its sheet is open; the chosen card belongs to the parent,
 * which gets each change through `onChange`.
 */
import GalleryVerticalEnd from "lucide-react-native/icons/gallery-vertical-end";
import { useState } from "react";
import { Pressable as ReactNativePressable, StyleSheet, View } from "react-native";
import { type EndingComponents, useCommentStaticContext } from "@/components/comments/CommentProvider";
import { Button } from "@/components/common/design/Button";
import { Pressable } from "@/components/common/design/Pressable";
import { OverlayWithLockIcon } from "@/components/common/images/OverlayWithLockIcon";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import { EndingCard } from "@/components/endingCard/EndingCard";
import { EndingCardFrontFace } from "@/components/endingCard/EndingCardFrontFace";
import { CARD_ASPECT_RATIO, MAX_CARD_WIDTH } from "@/components/endingCard/geometry";
import { RANK_WIDTH, RARITY_WIDTH } from "@/components/endingCard/useEndingCardDisplay";
import { EndingShareBottomSheet } from "@/components/endingShare/EndingShareBottomSheet";
import { EpiloguePreview } from "@/components/endingShare/EpiloguePreview";
import { useGetShareBaseInfo } from "@/features/collectedEndings/queries";
import type { AttachedEndingCard } from "@/features/comments/records";

export const AttachEndingButton = ({ onPress }: { onPress: () => void }) => (
  <Button
    size="small"
    variant="secondary"
    label="엔딩 카드"
    leftIcon={GalleryVerticalEnd}
    onPress={onPress}
  />
);

const CARD_WIDTH = 200;

/**
 * Keeps the pressable as wide as the card instead of stretching across a column, so the press area
 * ends where the card does.
 */
const cardStyles = StyleSheet.create({ card: { alignSelf: "flex-start" } });

/**
 * A locked card shows the blurred picture, leaves out rank and stats, can't be pressed, and has a
 * label that doesn't give away the title. The rarity stays visible. An unlocked card without
 * `onPress` is disabled too.
 */
const CommentEndingCard: EndingComponents["Card"] = ({ endingCard, isLocked, onPress }) => (
  <Pressable
    role="button"
    accessibilityLabel={isLocked ? "성인 인증이 필요한 엔딩 카드" : `엔딩 카드 ${endingCard.title} 크게 보기`}
    disabled={isLocked || !onPress}
    pressedEffect
    onPress={onPress}
    style={cardStyles.card}
  >
    <EndingCardFrontFace
      width={CARD_WIDTH}
      imageUrl={isLocked ? endingCard.blurredEndingImageUrl : endingCard.endingImageUrl}
      rarity={{ imageUrl: endingCard.rarityImageUrl, width: 80 }}
      rank={isLocked ? undefined : { imageUrl: endingCard.clearRankingImageUrl, width: 37 }}
      statBadge={isLocked ? undefined : { stats: endingCard.stats, bottom: 12, left: 12 }}
    />
    {isLocked && <OverlayWithLockIcon />}
  </Pressable>
);

const MARGIN = 28;

/**
 * `outlineStyle` is cast because "none" is outside the accepted type. "box-none" makes the
 * centering layer itself ignore touches, so that a press beside the card reaches the backdrop
 * below it and closes the dialog.
 */
const modalStyles = StyleSheet.create({
  dialog: { outlineStyle: "none" as "solid" },
  backdrop: { backgroundColor: "rgba(0, 0, 0, 0.75)" },
  center: { alignItems: "center", justifyContent: "center", pointerEvents: "box-none" },
});

type ModalProps = { endingCard?: AttachedEndingCard; onClose: () => void };

/**
 * The card takes the smallest of three widths: the window less a margin on each side, the greatest
 * card width, and the width that fits the height less four margins. In a window 390 wide and 844
 * high these are 334, `MAX_CARD_WIDTH` and 732 times the aspect ratio. The backdrop comes before
 * the card, so it lies beneath it.
 */
function ModalContent({ endingCard, onClose }: Required<ModalProps>) {
  const { width, height } = useWindowFrame();
  // Lives only while a card is shown, because the parent renders this component only then. A press
  // on the card turns it over.
  const [direction, setDirection] = useState<"front" | "back">("front");
  return (
    <View
      role="dialog"
      aria-modal
      aria-label="크게 본 엔딩 카드"
      tabIndex={-1}
      style={[layout.absoluteFill, modalStyles.dialog]}
    >
      <ReactNativePressable
        role="button"
        aria-label="닫기"
        onPress={onClose}
        style={[layout.absoluteFill, modalStyles.backdrop]}
      />
      <View style={[layout.absoluteFill, modalStyles.center]}>
        <EndingCard
          width={Math.min(width - 2 * MARGIN, MAX_CARD_WIDTH, (height - 4 * MARGIN) * CARD_ASPECT_RATIO)}
          imageUrl={endingCard.endingImageUrl}
          blurredImageUrl={endingCard.blurredEndingImageUrl}
          title={endingCard.title}
          content={endingCard.content}
          isPrivate={endingCard.isContentHidden}
          direction={direction}
          onPress={() => setDirection(direction === "front" ? "back" : "front")}
          rarity={{ imageUrl: endingCard.rarityImageUrl, width: RARITY_WIDTH }}
          rank={{ imageUrl: endingCard.clearRankingImageUrl, width: RANK_WIDTH }}
          statBadge={{ stats: endingCard.stats }}
        />
      </View>
    </View>
  );
}

/** Shows the ending card of a comment in full size. */
export const EndingCardModal = ({ endingCard, onClose }: ModalProps) => (
  <LayerPortal isOpen={endingCard !== undefined} onClose={onClose} fades>
    {endingCard && <ModalContent endingCard={endingCard} onClose={onClose} />}
  </LayerPortal>
);

/** Changes the ending of a comment that is being edited. */
const EndingPicker: NonNullable<EndingComponents["Picker"]> = ({ endingCard, onChange }) => {
  // The target of the comment is used as a story id, both for the share info and for the sheet.
  const { targetId } = useCommentStaticContext();
  const { isShareable } = useGetShareBaseInfo({ storyId: targetId });
  // The sheet is mounted only while this is true. Its selection becomes an attached card by
  // spreading the primary card first and then setting ids, title, rarity and count, so the
  // epilogue's values win over fields of the same name. With a card attached, the preview replaces
  // the button, and deleting it sends `undefined`.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      {endingCard ? (
        <EpiloguePreview {...endingCard} isDeletable onDelete={() => onChange(undefined)} />
      ) : (
        isShareable && <AttachEndingButton onPress={() => setOpen(true)} />
      )}
      {isOpen && (
        <EndingShareBottomSheet
          storyId={targetId}
          onSelect={({ epilogue, isPrivate }) =>
            onChange({
              ...epilogue.primaryEndingCard,
              endingCardId: epilogue.primaryEndingCard._id,
              epilogueId: epilogue._id,
              isContentHidden: isPrivate,
              title: epilogue.title,
              rarity: epilogue.rarity,
              endingCardCount: epilogue.endingCardCount,
            })
          }
          onDismiss={() => setOpen(false)}
        />
      )}
    </>
  );
};

/** The components that story comments use for endings. */
export const commentEndings: EndingComponents = { Card: CommentEndingCard, Picker: EndingPicker };
