/*
 * Renders the pressable header with the portrait on the left and the name above two bars on the
 * right. A missing status becomes zeros, which flow down to the portrait and to one row each for
 * health and mana. A row turns its two numbers into a percentage, eases it through a shared value
 * and hands that value to the bar. The bar maps it to a width in an animated style, so the
 * movement needs no React render.
 */
import { StyleSheet, View } from "react-native";
import Animated, { Easing, type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ARPG_THEMED_COLOR } from "@/features/arpg/colors";
import type { GetARPGCharacterStatusResponse } from "@/features/arpg/records/game";
import { ARPGCharacterImage, useAnimatedPercentage } from "./ARPGCharacterImage";

/**
 * More than half the track's height of 18, so its ends come out fully round.
 */
const RADIUS = 12;
/**
 * Hidden overflow lets the track clip the fill at its round ends, and lets the upper half clip the
 * highlight, which has no radius of its own.
 */
const styles = StyleSheet.create({
  track: { flex: 1, height: 18, borderRadius: RADIUS, borderWidth: 1, padding: 1, overflow: "hidden" },
  fill: { height: "100%" },
  upper: { flex: 1, borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS, overflow: "hidden" },
  highlight: { flex: 1, backgroundColor: "rgba(255, 255, 255, 0.2)" },
  lower: { flex: 1, borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
  separator: { position: "absolute", top: 1, bottom: 1, width: 1 },
});

/** Progress bar with five segments. */
function ARPGStatusBar({ value, barColor }: { value: SharedValue<number>; barColor: string }) {
  const { colors } = useColors();
  // Expects a percentage from 0 upwards and applies it as it is, without limiting it.
  const width = useAnimatedStyle(() => ({ width: `${value.get()}%` }));
  // The fill is two stacked halves, the upper one lightened by a translucent white layer. The
  // separators come after the fill and share the track's background colour, so they look like cuts
  // at 20, 40, 60 and 80 per cent.
  return (
    <View
      style={[styles.track, { borderColor: colors.lineGray3, backgroundColor: colors.primaryForeground }]}
    >
      <Animated.View style={[styles.fill, width]}>
        <View style={[styles.upper, { backgroundColor: barColor }]}>
          <View style={styles.highlight} />
        </View>
        <View style={[styles.lower, { backgroundColor: barColor }]} />
      </Animated.View>
      {[20, 40, 60, 80].map((left) => (
        <View
          key={left}
          style={[styles.separator, { left: `${left}%`, backgroundColor: colors.primaryForeground }]}
        />
      ))}
    </View>
  );
}

type ARPGCharacterStatusBarGroupProps = {
  currentHp: number;
  maxHp: number;
  currentMp: number;
  maxMp: number;
};
/**
 * The name goes into the accessibility label and is not drawn.
 */
type RowProps = { name: string; current: number; max: number; color: string };

/**
 * Created once outside the components because the animation effect depends on its identity.
 */
const EASE_IN_OUT = Easing.inOut(Easing.quad);

function Row({ name, current, max, color }: RowProps) {
  // Zero or less on either side gives an empty bar and avoids dividing by zero. For example, 85 of
  // 120 gives about 70.8, and 0 of 0 gives 0.
  const percentage = current <= 0 || max <= 0 ? 0 : (current / max) * 100;
  const value = useAnimatedPercentage(percentage, 300, EASE_IN_OUT);
  // The row is a single accessible element, read as a phrase such as "체력 85/120" and not as
  // separate numbers. The fixed column widths make both bars start at the same place however many
  // digits are shown.
  return (
    <HStack alignItems="center" accessible accessibilityLabel={`${name} ${current}/${max}`}>
      <VStack width={26}>
        <Typo size="sm" weight="medium" numberOfLines={1}>
          {current}
        </Typo>
      </VStack>
      <VStack width={32}>
        <Typo size="sm" weight="medium" fontColor="lineGray1" numberOfLines={1}>
          /{max}
        </Typo>
      </VStack>
      <ARPGStatusBar value={value} barColor={color} />
    </HStack>
  );
}

function ARPGCharacterStatusBarGroup({
  currentHp,
  maxHp,
  currentMp,
  maxMp,
}: ARPGCharacterStatusBarGroupProps) {
  const { colors } = useColors();
  return (
    <VStack gap={6}>
      <Row name="체력" current={currentHp} max={maxHp} color={colors.brand} />
      <Row name="마나" current={currentMp} max={maxMp} color={colors.blue} />
    </VStack>
  );
}

type Props = {
  characterName?: string;
  characterImage?: string;
  characterStatus?: GetARPGCharacterStatusResponse;
  updated?: boolean;
  onPressStatus: () => void;
};

export function ARPGCharacterStatus({
  characterName = "",
  characterImage,
  characterStatus,
  updated = false,
  onPressStatus,
}: Props) {
  // The inset is added to the top padding, so the background reaches under the system bar while
  // the content stays below it.
  const { top } = useSafeAreaInsets();
  const { isDark } = useColors();
  // Defaults cover a missing status and undefined fields, but not null ones. The level has no
  // default, so the badge can leave it blank instead of claiming level 0.
  const {
    hp = 0,
    maxHp = 0,
    mp = 0,
    maxMp = 0,
    exp = 0,
    requiredExp = 0,
    currentLevel,
  } = characterStatus ?? {};
  // The whole header acts as one button, labelled with the character's name; an absent name leaves
  // just the fixed part of the label.
  return (
    <HStack.Pressable
      role="button"
      accessibilityLabel={`${characterName} 캐릭터 시트`}
      alignItems="center"
      gap={12}
      ph={20}
      pb={12}
      style={{
        paddingTop: top + 12,
        backgroundColor: ARPG_THEMED_COLOR.STATUS_BG[isDark ? "dark" : "light"],
      }}
      onPress={onPressStatus}
    >
      <ARPGCharacterImage
        currentExp={exp}
        maxExp={requiredExp}
        currentHp={hp}
        maxHp={maxHp}
        level={currentLevel}
        updated={updated}
        characterImage={characterImage}
      />
      <VStack flex={1} gap={6}>
        <Typo weight="semibold" numberOfLines={1}>
          {characterName}
        </Typo>
        <ARPGCharacterStatusBarGroup currentHp={hp} maxHp={maxHp} currentMp={mp} maxMp={maxMp} />
      </VStack>
    </HStack.Pressable>
  );
}
