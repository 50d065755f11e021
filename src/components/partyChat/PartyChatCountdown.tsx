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

const SECONDS = 5;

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
  backdrop: { opacity: 0.7 },
});

function Countdown() {
  const { colors } = useColors();
  const { storyTitle } = usePartyChatDataState();
  const { setShowCountdown } = usePartyChatSocketAction();
  const [remaining, setRemaining] = useState(SECONDS);
  const end = useEffectEvent(() => setShowCountdown(false));

  // The countdown covers the input.
  useEffect(() => Keyboard.dismiss(), []);
  useEffect(() => {
    if (remaining === 0) return end();
    const timer = setTimeout(() => setRemaining(remaining - 1), 1000);
    return () => clearTimeout(timer);
  }, [remaining]);

  return (
    <View style={styles.panel}>
      <View style={[layout.absoluteFill, styles.backdrop, { backgroundColor: colors.opacity80 }]} />
      <Typo aria-hidden size="2xl" weight="bold" fontColor="brandStroke">
        {remaining}
      </Typo>
      <Typo role="alert" weight="semibold" leading="paragraph" textAlign="center">
        {`잠시 후 \n${storyTitle} 파티챗이 시작됩니다`}
      </Typo>
    </View>
  );
}

/** Shown before the story of a party starts. */
export function PartyChatCountdown() {
  const { showCountdown } = usePartyChatSocketState();
  return showCountdown && <Countdown />;
}
