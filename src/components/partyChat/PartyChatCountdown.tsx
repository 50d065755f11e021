import { useEffect, useEffectEvent, useState } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { layout } from "@/components/common/layouts/layout";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import {
  usePartyChatSocketAction,
  usePartyChatSocketState,
} from "@/features/partyChat/contexts/PartyChatSocketContext";

const FROM = 5;

const styles = StyleSheet.create({
  panel: {
    position: "absolute",
    right: 0,
    bottom: 0,
    left: 0,
    height: "50%",
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    paddingHorizontal: 20,
    zIndex: 1000,
    elevation: 1000,
  },
  ground: { opacity: 0.7 },
});

function Countdown() {
  const { colors } = useColors();
  const { storyTitle } = usePartyChatDataState();
  const { setShowCountdown } = usePartyChatSocketAction();
  const [rest, setRest] = useState(FROM);
  const end = useEffectEvent(() => setShowCountdown(false));

  // It lies over the input.
  useEffect(() => Keyboard.dismiss(), []);
  useEffect(() => {
    if (rest === 0) return end();
    const timer = setTimeout(() => setRest(rest - 1), 1000);
    return () => clearTimeout(timer);
  }, [rest]);

  return (
    <View style={styles.panel}>
      <View style={[layout.absoluteFill, styles.ground, { backgroundColor: colors.opacity80 }]} />
      <Typo aria-hidden size="2xl" weight="bold" fontColor="brandStroke">
        {rest}
      </Typo>
      <Typo role="alert" weight="semibold" leading="paragraph" textAlign="center">
        {`잠시 후 \n${storyTitle} 파티챗이 시작됩니다`}
      </Typo>
    </View>
  );
}

/** Five seconds before the story's first words. */
export function PartyChatCountdown() {
  const { showCountdown } = usePartyChatSocketState();
  return showCountdown && <Countdown />;
}
