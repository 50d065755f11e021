/*
 * Draws an attached ending as a fixed square, with its rarity badge in one corner and, if asked, a
 * remove button in the other. It holds no state: removal is left to `onDelete`, and the owner must
 * stop rendering the preview.
 */
import X from "lucide-react-native/icons/x";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Image } from "@/components/common/images/Image";

const SIZE = 100;
const RARITY = { width: 46, height: 29.87 };

/**
 * The frame clips its children, which rounds the image and the badge in the corner along with it.
 */
const styles = StyleSheet.create({
  frame: { width: SIZE, height: SIZE, borderRadius: 12, overflow: "hidden" },
  rarity: { position: "absolute", top: 0, left: 0 },
  remove: {
    position: "absolute",
    top: 6,
    right: 6,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: "center",
    justifyContent: "center",
  },
});

type Props = {
  endingImageUrl?: string;
  rarityImageUrl?: string;
  /**
   * Off by default, so a plain preview needs neither this nor `onDelete`.
   */
  isDeletable?: boolean;
  onDelete?: () => void;
};

/** A small preview of an attached ending. */
export function EpiloguePreview({ endingImageUrl, rarityImageUrl, isDeletable = false, onDelete }: Props) {
  const { colors } = useColors();
  // An absent or empty rarity URL draws no badge. The remove button is 20 wide, and its `hitSlop`
  // of 8 on each side widens the touch area to 36.
  return (
    <View style={styles.frame}>
      <Image uri={endingImageUrl} width={SIZE} height={SIZE} accessibilityLabel="첨부한 엔딩" />
      {rarityImageUrl ? (
        <View style={styles.rarity}>
          <Image uri={rarityImageUrl} {...RARITY} />
        </View>
      ) : null}
      {isDeletable && (
        <Pressable
          role="button"
          accessibilityLabel="엔딩 빼기"
          hitSlop={8}
          onPress={onDelete}
          style={[styles.remove, { backgroundColor: colors.primary }]}
        >
          <X size={12} color={colors.card} strokeWidth={3} />
        </Pressable>
      )}
    </View>
  );
}
