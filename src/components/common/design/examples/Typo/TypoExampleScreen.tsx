/*
 * Renders a specimen sheet for Typo that crosses two line heights with the listed sizes and
 * weights. The screen walks GROUPS, then SIZES, and SizeSection walks WEIGHTS, which makes 2 × 8 ×
 * 4 = 64 samples. Each sample sits under a label that names its combination. Nothing here holds
 * state or takes props from outside; changing the arrays changes the sheet.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import type { TypoLeading, TypoSize, TypoWeight } from "@/components/common/design/tokens/typography";
import { View as Box } from "@/components/common/design/View";

/**
 * Array order is display order, from largest to smallest; the values also serve as React keys.
 */
const SIZES: TypoSize[] = ["3xl", "2xl", "xl", "lg", "base", "sm", "xs", "2xs"];
const WEIGHTS: TypoWeight[] = ["bold", "semibold", "medium", "regular"];

/**
 * `title` and `note` head the group, while `leading` and `text` are passed on to the samples. The
 * title is a React key too, so it must stay unique.
 */
type Group = { leading: TypoLeading; title: string; note: string; text: string };

/**
 * The tight leading gets a short line and the relaxed one a long sentence, as line height shows
 * once text wraps.
 */
const GROUPS: Group[] = [
  {
    leading: "none",
    title: "Leading None",
    note: "lineHeight: 1 (제목 및 짧은 텍스트용)",
    text: "타비오 디자인 시스템 4.0",
  },
  {
    leading: "paragraph",
    title: "Leading Relaxed (Paragraph)",
    note: "lineHeight: 1.625 (본문 및 긴 텍스트용)",
    text: "그녀의 얼굴에서 마지막 한 조각의 위선마저 사라졌다. 이제 남은 것은 순도 100%의, 첨가물 없는 순수 웃음뿐이었다.",
  },
];

/**
 * The page colour is fixed and does not follow the theme. The gaps shrink with nesting, 60 between
 * sizes, 40 between weights and 8 between a label and its sample, so it is clear what belongs
 * together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#FFFFFF" },
  content: { padding: 20, paddingBottom: 100 },
  heading: { gap: 16, marginBottom: 60 },
  sizes: { gap: 60 },
  weights: { gap: 40 },
  sample: { gap: 8 },
  line: { height: 1, marginTop: 120, marginBottom: 40, opacity: 0.3 },
  label: { alignSelf: "flex-start", borderWidth: 0.5, borderColor: "#E5E5E5" },
});

const TypoLabel = ({ label }: { label: string }) => (
  <Box bg="primaryForeground" rounded={6} ph={6} pv={3} style={styles.label}>
    <Typo size="xs" weight="medium" fontColor="brand">
      {label}
    </Typo>
  </Box>
);

type SizeProps = { size: TypoSize; leading: TypoLeading; text: string };

/**
 * Shows one size in all the weights. For size "3xl", leading "none" and weight "bold" the label
 * reads `text-3xl/leading-none/bold`, built from the same values that Typo receives, so the two
 * can't drift apart.
 */
const SizeSection = ({ size, leading, text }: SizeProps) => (
  <View style={styles.weights}>
    {WEIGHTS.map((weight) => (
      <View key={weight} style={styles.sample}>
        <TypoLabel label={`text-${size}/leading-${leading}/${weight}`} />
        <Typo size={size} leading={leading} weight={weight}>
          {text}
        </Typo>
      </View>
    ))}
  </View>
);

/**
 * The rest object `group` holds just `leading` and `text`, which are the props SizeSection needs
 * besides `size`. The separating line is skipped for index 0, so the sheet doesn't open with a
 * line and its 120 of space.
 */
export const TypoExampleScreen = () => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    {GROUPS.map(({ title, note, ...group }, index) => (
      <View key={title}>
        {index > 0 && <Box bg="muted" style={styles.line} />}
        <View style={styles.heading}>
          <Typo role="heading" size="2xl" weight="bold">
            {title}
          </Typo>
          <Typo size="sm" fontColor="mutedForeground">
            {note}
          </Typo>
        </View>
        <View style={styles.sizes}>
          {SIZES.map((size) => (
            <SizeSection key={size} size={size} {...group} />
          ))}
        </View>
      </View>
    ))}
  </ScrollView>
);
