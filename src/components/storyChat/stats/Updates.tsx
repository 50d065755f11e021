/*
 * Plays a list of level changes as a timed sequence of full-size banners, each with the old name,
 * an arrow and the new name. An interval moves an index through the list, and the index doubles as
 * the banner's key, so each step mounts a new banner that fades in while the old one fades out.
 * When the last banner has had its time, the parent is told once and the timer stops.
 */
import ArrowRight from "lucide-react-native/icons/arrow-right";
import ChevronsDown from "lucide-react-native/icons/chevrons-down";
import ChevronsUp from "lucide-react-native/icons/chevrons-up";
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { layout } from "@/components/common/layouts/layout";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { getStatColor, StatIcon } from "@/components/endings/StatIcon";
import type { SnapshotUpdate } from "@/features/storyChat/snapshots";

type Props = {
  updates: SnapshotUpdate[];
  onComplete: () => void;
};

const SHOWN_MS = 1500;
const FADE_MS = 500;
const HORIZONTAL = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };
/**
 * Its keys also decide which level events get a banner at all.
 */
const ICONS = { up: <ChevronsUp />, down: <ChevronsDown /> };

const styles = StyleSheet.create({
  cover: { pointerEvents: "none" },
  row: { flexDirection: "row", alignItems: "center", gap: 6, paddingLeft: 16, paddingRight: 16 },
  stripe: { position: "absolute", top: 0, bottom: 0, left: 0, width: 3 },
  name: { flexShrink: 1 },
});

function Update({ colorHexCode, iconUrl, prevName, currentName, levelEvent }: SnapshotUpdate) {
  const { colors } = useColors();
  // Two alpha digits are appended to this below, so it has to be a six-digit hex colour: "33" is
  // 20% opacity, "00" none.
  const color = getStatColor(colorHexCode);
  return (
    <Animated.View
      entering={FadeIn.duration(FADE_MS)}
      exiting={FadeOut.duration(FADE_MS)}
      style={[layout.absoluteFill, styles.cover, styles.row, { backgroundColor: colors.card }]}
    >
      <LinearGradient
        colors={[`${color}33`, `${color}00`]}
        {...HORIZONTAL}
        style={[layout.absoluteFill, styles.cover]}
      />
      <View style={[styles.stripe, { backgroundColor: color }]} />
      <StatIcon iconUrl={iconUrl} color={colorHexCode} />
      <Typo size="xs" weight="semibold" numberOfLines={1} style={styles.name}>
        {prevName}
      </Typo>
      <View>
        <ThemedIcon color="#A3A3A3" width={14}>
          <ArrowRight />
        </ThemedIcon>
      </View>
      <Typo size="xs" weight="semibold" numberOfLines={1} style={styles.name}>
        {currentName}
      </Typo>
      <View>
        <ThemedIcon color={color} width={16}>
          {ICONS[levelEvent]}
        </ThemedIcon>
      </View>
    </Animated.View>
  );
}

/** Shows the level changes one after the other. The last one stays until the parent unmounts this. */
export function Updates({ updates, onComplete }: Props) {
  const [index, setIndex] = useState(0);
  const count = updates.length;
  // Lets the timer call the newest callback without being restarted when the parent passes another
  // one.
  const complete = useEffectEvent(() => onComplete());

  useEffect(() => {
    let shown = 0;
    // A changed count starts over, so an index from a longer list can't point past a shorter one.
    setIndex(0);
    const timer = setInterval(() => {
      shown += 1;
      // With three updates the second comes at 1500 ms, the third at 3000 ms, and completion at
      // 4500 ms. An empty list completes after the first 1500 ms.
      if (shown < count) return setIndex(shown);
      clearInterval(timer);
      complete();
    }, SHOWN_MS);
    return () => clearInterval(timer);
  }, [count]);

  // An event other than up or down shows nothing but still takes up its 1500 ms.
  const update = updates[index];
  return (
    <View aria-live="polite" style={[layout.absoluteFill, styles.cover]}>
      {update && update.levelEvent in ICONS && <Update key={index} {...update} />}
    </View>
  );
}
