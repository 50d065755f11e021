/*
 * Draws the card with one stat's details: its name, value and maximum, a bar, and its levels where
 * it has more than one. The fixed data (range, level names, title) comes from the parameter and
 * the current state from the snapshot, whose name is looked up among the levels. The levels sit in
 * a window that is one row high until pressed. `toStatItem` builds a snapshot from a parameter
 * alone, for when no answer has supplied one.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { type CSSTransitionProperties } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { getStatColor, StatIcon } from "@/components/endings/StatIcon";
import type { ChatStat, ParameterSnapshot } from "@/features/storyChat/records";
import { ProgressBar } from "./Snapshot";
import { divideSafely } from "./useStatMotion";

type LevelProps = { name: string; isCurrent: boolean; isHidden: boolean; isOpen: boolean; isLast: boolean };

/**
 * Rows must have exactly this height and gap, because the window's height and shift are calculated
 * and not measured.
 */
const LEVEL_HEIGHT = 23;
const LEVEL_GAP = 4;
const HALO = 14;
const DOT = 6;

/**
 * The connecting line fills the space between two halos: it starts at 18.5, where this one ends,
 * and 13 points later meets the next one at 27 + 4.5 = 31.5.
 */
const levelStyles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    height: LEVEL_HEIGHT,
    marginBottom: LEVEL_GAP,
    paddingRight: 24,
  },
  halo: { width: HALO, height: HALO, borderRadius: HALO / 2, alignItems: "center", justifyContent: "center" },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  line: {
    position: "absolute",
    top: (LEVEL_HEIGHT + HALO) / 2,
    left: HALO / 2 - 0.5,
    width: 1,
    height: LEVEL_HEIGHT + LEVEL_GAP - HALO,
  },
});

const fadeTransition: CSSTransitionProperties = { transitionProperty: "opacity", transitionDuration: 500 };

function Level({ name, isCurrent, isHidden, isOpen, isLast }: LevelProps) {
  const { colors } = useColors();
  // Opacity hides a row from sight and `aria-hidden` from screen readers, while it still takes up
  // its height. The last row draws no line, as nothing follows it.
  return (
    <Animated.View
      aria-hidden={isHidden}
      style={[levelStyles.row, fadeTransition, { opacity: isHidden ? 0 : 1 }]}
    >
      <View style={[levelStyles.halo, isCurrent && { backgroundColor: `${colors.brand}60` }]}>
        <View style={[levelStyles.dot, { backgroundColor: isCurrent ? colors.brand : colors.lineGray4 }]} />
      </View>
      <Typo size="sm" weight="semibold" fontColor={isCurrent ? "brand" : "lineGray2"} numberOfLines={1}>
        {name}
      </Typo>
      {isOpen && !isLast && <View style={[levelStyles.line, { backgroundColor: colors.border }]} />}
    </Animated.View>
  );
}

type LevelsProps = {
  /** Lowest first. */
  names: string[];
  /**
   * Position in `names`, from 0; a negative one would push the rows down and out of the window.
   */
  current: number;
};

/**
 * Distance from the top of one row to the top of the next: 27.
 */
const LEVEL_STEP = LEVEL_HEIGHT + LEVEL_GAP;
const listStyles = StyleSheet.create({
  box: { padding: 12, borderRadius: 8, overflow: "hidden" },
  window: { overflow: "hidden" },
  chevron: { position: "absolute", top: 15, right: 12 },
});

/**
 * Both properties run for the same time, so the window grows in step with the rows sliding into
 * place.
 */
const expandTransition: CSSTransitionProperties = {
  transitionProperty: ["height", "transform"],
  transitionDuration: 300,
};

/** The current level; a press shows all of them. */
function Levels({ names, current }: LevelsProps) {
  const { colors } = useColors();
  const [isOpen, setIsOpen] = useState(false);
  // With four levels the open height is 27 * 4 - 4 = 104, since the last row's margin is left out.
  // Closed, it is one row, and a `current` of 2 moves the rows up by 54 to bring the third into
  // view.
  const height = isOpen ? LEVEL_STEP * names.length - LEVEL_GAP : LEVEL_HEIGHT;
  // Index keys suffice, as the rows hold no state, and they allow two levels of the same name. The
  // closed button is read out with the current level only.
  return (
    <Pressable
      role="button"
      aria-expanded={isOpen}
      onPress={() => setIsOpen(!isOpen)}
      style={[listStyles.box, { backgroundColor: colors.secondary }]}
    >
      <Animated.View style={[listStyles.window, expandTransition, { height }]}>
        <Animated.View
          style={[expandTransition, { transform: [{ translateY: isOpen ? 0 : -current * LEVEL_STEP }] }]}
        >
          {names.map((name, index) => (
            <Level
              key={index}
              name={name}
              isCurrent={index === current}
              isHidden={!isOpen && index !== current}
              isOpen={isOpen}
              isLast={index === names.length - 1}
            />
          ))}
        </Animated.View>
      </Animated.View>
      <View style={[listStyles.chevron, { transform: [{ rotate: isOpen ? "270deg" : "90deg" }] }]}>
        <ThemedIcon color="lineGray2" width={16}>
          <ChevronRight />
        </ThemedIcon>
      </View>
    </Pressable>
  );
}

type Props = { snapshot: ParameterSnapshot; parameter: ChatStat };

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 12, borderWidth: 1 },
  name: { flex: 1 },
  value: { maxWidth: 86 },
});

/** A stat with its range and its levels. */
export function SnapshotDetail({ snapshot, parameter }: Props) {
  const { colors } = useColors();
  // A missing range becomes 0 to 0, so the divisor for the bar can be zero; `divideSafely` is used
  // for that reason.
  const { min = 0, max = 0, levelNames = [], statName } = parameter;
  // `name` can be the name of a level, so the title uses `statName` instead.
  const { value, colorHexCode, iconUrl, name } = snapshot;
  // With `||` an empty unit also falls back to the snapshot's. If neither has one, the text ends
  // after the maximum.
  const unit = parameter.unit || snapshot.unit;
  // The bar measures from the minimum: a value of 45 between 20 and 120 gives 25 / 100, a quarter.
  // A name that is not among the levels gives -1 from `indexOf`, which is raised to 0 and so
  // selects the lowest level; this is the case for snapshots from `toStatItem`, unless a level
  // bears the stat's name.
  return (
    <VStack gap={12} style={[styles.card, { borderColor: colors.border }]}>
      <HStack alignItems="center" gap={8}>
        <StatIcon iconUrl={iconUrl} color={colorHexCode} />
        <Typo weight="semibold" style={styles.name}>
          {statName}
        </Typo>
        <Typo size="xs" weight="semibold" fontColor="lineGray2" style={styles.value}>
          {`${value} / ${max}${unit ? ` ${unit}` : ""}`}
        </Typo>
      </HStack>
      <ProgressBar
        progress={divideSafely(value - min, max - min)}
        width="100%"
        color={getStatColor(colorHexCode)}
      />
      {levelNames.length > 1 && <Levels names={levelNames} current={Math.max(0, levelNames.indexOf(name))} />}
    </VStack>
  );
}

/** A snapshot without changes. */
export const toStatItem = ({ statName, value, ...stat }: ChatStat): ParameterSnapshot => ({
  name: statName,
  value,
  prevValue: value,
  diff: 0,
  levelEvent: "none",
  unit: stat.unit,
  colorHexCode: stat.colorHexCode,
  iconUrl: stat.iconUrl,
  rangeMinValue: stat.rangeMinValue,
  rangeMaxValue: stat.rangeMaxValue,
});
