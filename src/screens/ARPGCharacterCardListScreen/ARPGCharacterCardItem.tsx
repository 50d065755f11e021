/*
 * Draws a character card at the size given by the parent: a picture darkened towards the bottom,
 * with the level, turn count, kind and name on top. The card and the more button are separate
 * press targets, and both hand the whole card record back to the parent. The component keeps no
 * state.
 */
import Ellipsis from "lucide-react-native/icons/ellipsis";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { ARPG_COLOR } from "@/features/arpg/colors";
import type { ARPGCharacterCard } from "@/features/arpg/records/game";

const BRIGHT = ["rgba(255, 255, 255, 0.00)", "#FFFFFF", "rgba(255, 255, 255, 0.00)"];
/**
 * The same fade at 20% strength, for the band behind the text and the second line at the top.
 */
const FAINT = ["rgba(255, 255, 255, 0.00)", "rgba(255, 255, 255, 0.20)", "rgba(255, 255, 255, 0.00)"];
const HORIZONTAL = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

/**
 * The diamond is a 4 by 4 square turned by 45 degrees. Its left of 34 centres it on the badge, as
 * (72 - 4) / 2 = 34, so it has to change with the badge width.
 */
const turnCountStyles = StyleSheet.create({
  badge: { width: 72, alignSelf: "center" },
  line: { height: 1 },
  band: { alignItems: "center", paddingHorizontal: 9, paddingVertical: 7 },
  diamond: {
    position: "absolute",
    left: 34,
    width: 4,
    height: 4,
    backgroundColor: "#FFFFFF",
    transform: [{ rotate: "45deg" }],
  },
});

/**
 * A missing count leaves just the unit on the badge, while a count of 0 is shown as 0. The
 * diamonds sit at -2, half their size, so their centres lie on the top and bottom edges; they come
 * last so that they are drawn over the lines.
 */
const TurnCount = ({ turnCount }: { turnCount?: number }) => (
  <View style={turnCountStyles.badge}>
    <LinearGradient colors={BRIGHT} {...HORIZONTAL} style={turnCountStyles.line} />
    <LinearGradient colors={FAINT} {...HORIZONTAL} style={turnCountStyles.line} />
    <LinearGradient colors={FAINT} {...HORIZONTAL} style={turnCountStyles.band}>
      <Typo size="lg" leading="none" weight="semibold" fontColor="whiteAllMode" numberOfLines={1}>
        {`${turnCount ?? ""}턴`}
      </Typo>
    </LinearGradient>
    <LinearGradient colors={BRIGHT} {...HORIZONTAL} style={turnCountStyles.line} />
    <View style={[turnCountStyles.diamond, { top: -2 }]} />
    <View style={[turnCountStyles.diamond, { bottom: -2 }]} />
  </View>
);

type Props = {
  characterCard: ARPGCharacterCard;
  width: number;
  height: number;
  onPressCard: (card: ARPGCharacterCard) => void;
  onPressMore: (card: ARPGCharacterCard) => void;
};

/**
 * Shared by the card and its picture so that their corners line up.
 */
const RADIUS = 16;

/**
 * overflow hidden clips the shade to the card's rounded corners, as the shade has none of its own.
 * The shade starts 25% down and so covers the lower three quarters.
 */
const cardItemStyles = StyleSheet.create({
  card: { borderRadius: RADIUS, overflow: "hidden" },
  shade: { position: "absolute", top: "25%", left: 0, right: 0, bottom: 0 },
  texts: { position: "absolute", left: 8, right: 8, bottom: 12 },
  level: {
    position: "absolute",
    top: 12,
    left: 10,
    paddingHorizontal: 8,
    paddingVertical: 5,
    borderRadius: 999,
    backgroundColor: "rgba(0, 0, 0, 0.6)",
  },
  more: { position: "absolute", top: 12, right: 9 },
  disc: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(0, 0, 0, 0.6)",
  },
});

export function ARPGCharacterCardItem({ characterCard, width, height, onPressCard, onPressMore }: Props) {
  // The default covers an undefined level only. turnCount gets no default here because the badge
  // and the accessibility label treat a missing count differently: no number on the badge, 0 in
  // the label.
  const { name, level = 0, turnCount, brood, classCategory } = characterCard;
  const kind = `${brood.name} • ${classCategory.name}`;
  // The more button is a sibling of the card, not a child. Inside the card it would be merged into
  // the card's single accessibility element, and screen readers could not reach it as its own
  // button. It comes second so that it is drawn above the picture, and hitSlop adds 12 on each
  // side of the disc, which is only 24 wide.
  return (
    <View style={{ width, height }}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${name}, 레벨 ${level}, ${kind}, ${turnCount ?? 0}턴`}
        pressedEffect
        style={[cardItemStyles.card, { width, height }]}
        onPress={() => onPressCard(characterCard)}
      >
        <Image uri={brood.profileImage} width={width} height={height} borderRadius={RADIUS} borderWidth={1} />
        <LinearGradient
          colors={["rgba(28, 28, 28, 0.00)", "rgba(28, 28, 28, 0.85)"]}
          style={cardItemStyles.shade}
        />
        <View style={cardItemStyles.level}>
          <Typo size="xs" leading="none" weight="medium" fontColor="whiteAllMode">
            {`Lv. ${level}`}
          </Typo>
        </View>
        <View style={cardItemStyles.texts}>
          <TurnCount turnCount={turnCount} />
          <Typo
            size="xs"
            weight="medium"
            textAlign="center"
            numberOfLines={1}
            mt={12}
            style={{ color: ARPG_COLOR.GRAY_SECOND }}
          >
            {kind}
          </Typo>
          <Typo
            size="sm"
            weight="semibold"
            textAlign="center"
            numberOfLines={1}
            mt={2}
            fontColor="whiteAllMode"
          >
            {name}
          </Typo>
        </View>
      </Pressable>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${name} 더보기`}
        hitSlop={12}
        style={cardItemStyles.more}
        onPress={() => onPressMore(characterCard)}
      >
        <View style={cardItemStyles.disc}>
          <ThemedIcon icon={Ellipsis} size={20} color="whiteAllMode" />
        </View>
      </Pressable>
    </View>
  );
}
