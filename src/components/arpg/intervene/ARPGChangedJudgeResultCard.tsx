/*
 * Shows the fixed notice that a check has been turned into a success. It takes no props: the
 * yellow frame, the check icon, the title band and the magic circle are the same for every result,
 * so the caller alone decides when it appears.
 */
import { StyleSheet } from "react-native";
import { ARPGBoxBubble } from "@/components/arpg/frames/ARPGBoxBubble";
import { GradientView } from "@/components/arpg/frames/GradientView";
import { TitleBand } from "@/components/arpg/frames/TitleBand";
import { CheckIcon } from "@/components/arpg/judge/CheckIcon";
import { MagicCircle } from "@/components/arpg/judge/MagicCircle";
import { Typo } from "@/components/common/design/Typo";
import { ARPG_BUBBLE_COLOR, ARPG_GRADIENT_COLORS } from "@/features/arpg/colors";
import { ChangedJudgeResultTopDecoration } from "./ChangedJudgeResultTopDecoration";

/**
 * One palette feeds the whole card: OUTER the panel, INNER the title band and LINE its two edges.
 */
const { INNER, LINE, OUTER } = ARPG_GRADIENT_COLORS.YELLOW;
const styles = StyleSheet.create({
  panel: { alignItems: "center", gap: 12, paddingTop: 24, paddingBottom: 20, paddingHorizontal: 16 },
});

/**
 * The magic circle is a sibling of the panel, not a child, so the panel's padding and gap don't
 * apply to it.
 */
export const ARPGChangedJudgeResultCard = () => (
  <ARPGBoxBubble
    color={ARPG_BUBBLE_COLOR.YELLOW}
    TopCenterDecorationSvg={<ChangedJudgeResultTopDecoration />}
  >
    <GradientView colors={OUTER} style={styles.panel}>
      <CheckIcon name="changed" />
      <TitleBand innerColors={INNER} lineColors={LINE} diamondColor={ARPG_BUBBLE_COLOR.YELLOW}>
        <Typo size="lg" leading="none" weight="semibold">
          성공으로 판정 변경
        </Typo>
      </TitleBand>
    </GradientView>
    <MagicCircle color="YELLOW" height={104} />
  </ARPGBoxBubble>
);
