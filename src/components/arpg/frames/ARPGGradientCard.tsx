/*
 * Nests a gradient panel with a title band inside a bubble frame, and places the caller's element
 * below the title. The colour key is resolved once and shared by the frame and the band's diamond,
 * while the gradients come from the caller and aren't checked against that key.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { ARPG_BUBBLE_COLOR } from "@/features/arpg/colors";
import { ARPGBoxBubble } from "./ARPGBoxBubble";
import { GradientView } from "./GradientView";
import { TitleBand } from "./TitleBand";

type Props = {
  color: keyof typeof ARPG_BUBBLE_COLOR;
  /**
   * When left out, the default of `ARPGBoxBubble` applies and the judge emblem appears; null
   * leaves the disc's place empty.
   */
  TopDecorationSvg?: ReactNode;
  title: string;
  BottomElement: ReactNode;
  outerGradientColors: readonly string[];
  innerGradientColors: readonly string[];
  lineGradientColors: readonly string[];
};

/**
 * The top ornament reaches 19 into the box, so the larger top padding keeps the title clear of it.
 */
const styles = StyleSheet.create({
  panel: { alignItems: "center", gap: 12, paddingTop: 24, paddingBottom: 16, paddingHorizontal: 16 },
});

/** A framed card with a highlighted title, for rewards, deaths and returns. */
export function ARPGGradientCard({
  color,
  TopDecorationSvg,
  title,
  BottomElement,
  outerGradientColors,
  innerGradientColors,
  lineGradientColors,
}: Props) {
  const bubbleColor = ARPG_BUBBLE_COLOR[color];
  return (
    <ARPGBoxBubble color={bubbleColor} TopCenterDecorationSvg={TopDecorationSvg}>
      <GradientView colors={outerGradientColors} style={styles.panel}>
        <TitleBand
          innerColors={innerGradientColors}
          lineColors={lineGradientColors}
          diamondColor={bubbleColor}
        >
          <Typo size="lg" leading="none" weight="semibold">
            {title}
          </Typo>
        </TitleBand>
        {BottomElement}
      </GradientView>
    </ARPGBoxBubble>
  );
}
