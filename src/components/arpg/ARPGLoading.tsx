/*
 * Fills the screen with a looping animation and a random message below it. The message doubles as
 * the accessibility label, so screen readers get the same text.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Typo } from "@/components/common/design/Typo";
import { Animation } from "@/platform/Animation";
import { getARPGAssetUri } from "./getARPGAssetUri";

const ARPG_LOADING_MESSAGES = [
  "운명 스크립트를 불러오는 중...",
  "성좌가 필멸자의 존재를 받아들이는 중...",
  "성좌가 꿈과 현실의 경계를 분리하는 중...",
  "새로운 존재의 서사를 검토하는 중...",
  "성좌가 데이터를 테이프로 붙이는 중...",
  "성좌들이 주사위를 두고 내기 중...",
  "성좌가 몰래 로그를 수정하는 중...",
  "성좌가 대사 타이밍을 조정하는 중...",
  "연출용 불꽃이 실제 불이 됐습니다.",
  "실수로 종족을 연체 동물로 설정했어요.",
  "누군가 판정표를 라면받침으로 썼습니다.",
  "이 대사... 예전에 말하지 않았나요?",
] as const;

/**
 * Fixed, not scaled to the window: on a narrower screen the overflow rule crops the edges.
 */
const ANIMATION_SIZE = 375;
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    backgroundColor: "#000000",
  },
  message: { position: "absolute", left: 20, right: 20, alignItems: "center" },
});

export function ARPGLoading() {
  // Keeps the message clear of the system's bottom area: an inset of 34 places it 58 from the
  // edge.
  const { bottom } = useSafeAreaInsets();
  // The initializer runs once per mount, so the text doesn't jump on rerenders. With 12 messages,
  // a random 0.5 gives index 6.
  const [message] = useState(
    () => ARPG_LOADING_MESSAGES[Math.floor(Math.random() * ARPG_LOADING_MESSAGES.length)],
  );
  return (
    <View style={styles.screen} accessibilityRole="progressbar" accessibilityLabel={message}>
      <Animation source={getARPGAssetUri("loading")} width={ANIMATION_SIZE} height={ANIMATION_SIZE} loop />
      <View style={[styles.message, { bottom: bottom + 24 }]}>
        <Typo size="sm" fontColor="lineGray2">
          {message}
        </Typo>
      </View>
    </View>
  );
}
