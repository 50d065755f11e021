/*
 * Renders the card's front on screen and can turn the same front into a picture. The badges report
 * their widths after layout, and these are kept in a ref. A parent calls captureAsImage through
 * canvasRef, which hands the face and the stored widths to getCardPicture and passes the resulting
 * description to capture. The picture is therefore built from data and not from the mounted views,
 * so a change to the front's look must be made in both places. The rank label lies over the card
 * on screen only.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";
import { Typo } from "@/components/common/design/Typo";
import { layout } from "@/components/common/layouts/layout";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import type { ClearRanking } from "@/features/collectedEndings/records";
import { useCardImage } from "@/platform/cardImage/useCardImage";
import { EndingCardFrontFace } from "./EndingCardFrontFace";
import type { CardFace } from "./geometry";
import { getCardPicture, STAT_FONT_SIZE } from "./getCardPicture";

/**
 * Each text is followed directly by "로" in the label, so a new one must read well before it.
 */
const RANK_TEXTS: Record<ClearRanking, string> = {
  FIRST: "첫 번째",
  SECOND: "두 번째",
  THIRD: "세 번째",
  FOURTH: "네 번째",
  FIFTH: "다섯 번째",
};
const GOLD = "#FFDC65";
const HORIZONTAL = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };
const VISIBLE_MS = 2000;
const FADE_MS = 300;

const styles = StyleSheet.create({
  layer: { justifyContent: "center", pointerEvents: "none" },
  band: { width: "100%", height: 40, justifyContent: "space-between", alignItems: "center" },
  line: { width: "80%", height: 1, marginHorizontal: 36 },
});

/**
 * Appending "00" to the six-digit colour gives it zero alpha, so the line is gold in the middle
 * and fades out at both ends.
 */
const Line = () => (
  <LinearGradient
    {...HORIZONTAL}
    colors={[`${GOLD}00`, GOLD, `${GOLD}00`]}
    locations={[0, 0.5, 1]}
    style={styles.line}
  />
);

/** Shows the user's rank for two seconds. */
function RankAcquisitionLabel({ rank }: { rank?: ClearRanking }) {
  const word = rank && RANK_TEXTS[rank];
  const [isVisible, setVisible] = useState(true);
  // The empty dependency list starts the timer once per mount, so a re-render doesn't prolong the
  // label.
  useEffect(() => {
    const timer = setTimeout(() => setVisible(false), VISIBLE_MS);
    return () => clearTimeout(timer);
  }, []);
  // Returning null unmounts the view and so starts its exit fade: with the timer at 2000 ms, the
  // label is gone at about 2300 ms.
  if (!word || !isVisible) return null;
  return (
    <Animated.View
      entering={FadeIn.duration(FADE_MS)}
      exiting={FadeOut.duration(FADE_MS)}
      style={[layout.absoluteFill, styles.layer]}
    >
      <LinearGradient
        {...HORIZONTAL}
        colors={["rgba(0,0,0,0)", "rgba(0,0,0,0.7)", "rgba(0,0,0,0)"]}
        locations={[0.104, 0.503, 0.901]}
        style={styles.band}
      >
        <Line />
        <View>
          <Typo size="sm" leading="none" weight="semibold" textAlign="center" style={{ color: GOLD }}>
            {`${word}로 엔딩카드를 획득했어요`}
          </Typo>
        </View>
        <Line />
      </LinearGradient>
    </Animated.View>
  );
}

export type EndingCardHandle = {
  /** Returns the front as a Base64 PNG, or undefined when that fails. */
  captureAsImage: () => Promise<string | undefined>;
};

type Props = CardFace & { height: number; canvasRef?: Ref<EndingCardHandle> };

/** The front of a card that can be saved as a picture. */
export function EndingCardCanvasFrontFace({ canvasRef, ...face }: Props) {
  // Kept in a ref because the widths are needed at capture time and a new one needn't cause a
  // render.
  const statWidths = useRef<number[]>([]);
  const { stage, capture } = useCardImage();
  // Without a dependency list the handle is renewed after every render, so a capture uses the
  // latest face.
  useImperativeHandle(canvasRef, () => ({
    captureAsImage: () =>
      capture(getCardPicture({ ...face, statWidths: statWidths.current })).catch(() => undefined),
  }));
  return (
    <View>
      {stage}
      <EndingCardFrontFace
        {...face}
        statSize={STAT_FONT_SIZE}
        onStatWidth={(index, width) => {
          // The index is the stat's place in the list, which getBadges uses to look the width up
          // again.
          statWidths.current[index] = width;
        }}
      />
      <RankAcquisitionLabel rank={face.rank?.value} />
    </View>
  );
}
