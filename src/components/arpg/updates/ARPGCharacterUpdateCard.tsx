/*
 * Shows a pressable blue panel saying which part of a character has changed. The type looks up
 * title, message and tab in one table; the texts are drawn, the message doubles as the
 * accessibility label, and the tab goes to onPress. Two types can add a block under the message: a
 * relationship update its text, a stat update the list of changed values.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { StyleSheet } from "react-native";
import { GradientView } from "@/components/arpg/frames/GradientView";
import { TitleBand } from "@/components/arpg/frames/TitleBand";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ARPG_GRADIENT_COLORS } from "@/features/arpg/colors";
import type { ARPGStatMap } from "@/features/arpg/records/history";
import { StatUpdateList } from "./StatUpdateList";

const CHANGED = "상태 업데이트";
/**
 * A new entry extends the accepted types by itself. Its tab has to be one that onPress takes, and
 * the const assertion keeps the literal types which let the compiler check that.
 */
const CARDS = {
  itemUpdate: { title: CHANGED, message: "아이템 창에 변화가 생겼습니다.", tab: "item" },
  skillUpdate: { title: CHANGED, message: "캐릭터의 스킬에 변화가 생겼습니다.", tab: "skill" },
  statUpdate: { title: CHANGED, message: "캐릭터 능력치에 변화가 생겼습니다.", tab: "stats" },
  relationshipUpdate: {
    title: "성좌와의 관계 업데이트",
    message: "성좌와의 관계가 업데이트 되었습니다.",
    tab: undefined,
  },
} as const;

type Props = {
  type: keyof typeof CARDS;
  /**
   * An empty string leaves out the extra line; types other than relationshipUpdate ignore it.
   */
  relationship: string;
  beforeStat?: ARPGStatMap;
  afterStat?: ARPGStatMap;
  /** Called with the changed tab of the character sheet. */
  onPress: (tab?: "item" | "skill" | "stats") => void;
};

/**
 * The second LINE color is used twice, among the band's lines and for its diamond.
 */
const { INNER, LINE, OUTER } = ARPG_GRADIENT_COLORS.BLUE;
const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: "center", gap: 12, paddingVertical: 12, paddingHorizontal: 16 },
});

export function ARPGCharacterUpdateCard({ type, relationship, beforeStat, afterStat, onPress }: Props) {
  // tab is undefined for relationshipUpdate, so that press names no tab to open.
  const { title, message, tab } = CARDS[type];
  return (
    <HStack.Pressable role="button" accessibilityLabel={message} onPress={() => onPress(tab)}>
      <GradientView colors={OUTER} style={styles.panel}>
        <TitleBand innerColors={INNER} lineColors={LINE} diamondColor={LINE[1]} padding={12}>
          <Typo size="lg" leading="none" weight="semibold" fontColor="blue">
            {title}
          </Typo>
        </TitleBand>
        <HStack alignItems="center" justifyContent="center" gap={4}>
          <Typo weight="medium">{message}</Typo>
          <ThemedIcon width={16}>
            <ChevronRight />
          </ThemedIcon>
        </HStack>
        {type === "relationshipUpdate" && relationship !== "" && (
          <Typo fontColor="lineGray1" textAlign="center">
            {relationship}
          </Typo>
        )}
        {type === "statUpdate" && (
          <StatUpdateList beforeStat={beforeStat} afterStat={afterStat} type="blue" />
        )}
      </GradientView>
    </HStack.Pressable>
  );
}
