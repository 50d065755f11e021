/*
 * Shows the ending card attached to a comment, which can be pressed to enlarge it. When locked, it
 * shows the blurred image under a lock, drops the rank and stats, can't be pressed, and has a
 * label that doesn't give away the title.
 */
import { StyleSheet } from "react-native";
import type { EndingSlots } from "@/components/comments/CommentProvider";
import { Pressable } from "@/components/common/design/Pressable";
import { OverlayWithLockIcon } from "@/components/common/images/OverlayWithLockIcon";
import { EndingCardFrontFace } from "@/components/endingCard/EndingCardFrontFace";

const WIDTH = 200;

/**
 * Keeps the pressable as wide as the card. Stretched across the comment, it would also react to
 * presses on the empty space beside the card.
 */
const styles = StyleSheet.create({ card: { alignSelf: "flex-start" } });

/** The card of an ending under a comment. */
export const CommentEndingCard: EndingSlots["Card"] = ({ endingCard, isLocked, onPress }) => (
  <Pressable
    role="button"
    accessibilityLabel={isLocked ? "성인 인증이 필요한 엔딩 카드" : `엔딩 카드 ${endingCard.title} 크게 보기`}
    disabled={isLocked || !onPress}
    pressedEffect
    onPress={onPress}
    style={styles.card}
  >
    <EndingCardFrontFace
      width={WIDTH}
      imageUrl={isLocked ? endingCard.blurredEndingImageUrl : endingCard.endingImageUrl}
      rarity={{ imageUrl: endingCard.rarityImageUrl, width: 80 }}
      rank={isLocked ? undefined : { imageUrl: endingCard.clearRankingImageUrl, width: 37 }}
      statBadge={isLocked ? undefined : { stats: endingCard.stats, bottom: 12, left: 12 }}
    />
    {isLocked && <OverlayWithLockIcon />}
  </Pressable>
);
