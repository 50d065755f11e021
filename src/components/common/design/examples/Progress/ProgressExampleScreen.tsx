/*
 * Shows the progress bar by variant, in ten percent steps, under live control, and with custom
 * widths, radii and out of range values. Most sections are tables that map a caption to bar props,
 * drawn by one shared component that supplies a fallback value. The interactive section is the one
 * that holds state. The colour flag arrives with the screen props and is passed down to each
 * section.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import {
  createExampleScreen,
  type ExampleContentProps,
  ExampleScroll,
} from "@/components/common/design/examples/frame/createExampleScreen";
import {
  Caption,
  CodeBlock,
  getFrameColors,
  Sections,
  SubSectionTitle,
} from "@/components/common/design/examples/frame/parts";
import { Progress, type ProgressProps } from "@/components/common/design/Progress";
import { Typo } from "@/components/common/design/Typo";

const QUARTERS = [0, 25, 50, 75, 100];
/**
 * Eleven entries rather than ten, so that both ends are included: 0, 10, 20 and so on up to 100.
 */
const STEPS = Array.from({ length: 11 }, (_, index) => 10 * index);

/**
 * An empty entry leaves the prop out, so the component's own default is what gets drawn.
 */
const WIDTHS: Record<string, ProgressProps> = {
  "width 120": { style: { width: 120 } },
  "width 240": { style: { width: 240 } },
  "full width (default)": {},
};
const RADII: Record<string, ProgressProps> = {
  "borderRadius = 0 (flat)": { borderRadius: 0 },
  "borderRadius = 4": { borderRadius: 4 },
  "borderRadius = 9999 (default, pill)": {},
};
/**
 * These replace the fallback value of 60, since sample props are spread after it. The captions
 * state the expected result, and the raw number goes to the bar without being clamped here.
 */
const BEYOND: Record<string, ProgressProps> = {
  "value = -50 → 0": { value: -50 },
  "value = 150 → 100": { value: 150 },
  "value = NaN → 0": { value: Number.NaN },
};

const code = `
import { Progress } from "@orvane/design-system";

// Basic
<Progress value={40} />

// Primary variant
<Progress value={75} variant="primary" />

// Custom width
<Progress value={50} style={{ width: 200 }} />
`;

const styles = StyleSheet.create({
  group: { gap: 4, marginBottom: 12 },
  tight: { gap: 4, marginBottom: 16 },
  row: { flexDirection: "row", gap: 12 },
  button: { paddingHorizontal: 16, paddingVertical: 10, borderRadius: 8 },
  pressed: { opacity: 0.7 },
});

type Props = { isDark: boolean };

/** Progress bars by caption. */
const Samples = ({ isDark, samples }: Props & { samples: Record<string, ProgressProps> }) =>
  Object.entries(samples).map(([caption, props]) => (
    <View key={caption} style={styles.group}>
      <Caption weight="regular" isDark={isDark}>
        {caption}
      </Caption>
      <Progress value={60} {...props} />
    </View>
  ));

/**
 * Turns the quarter values into a caption table, for example "25%" with value 25 and the chosen
 * variant. The caption is also the object key, so a repeated value would collapse into one bar.
 */
const VariantShowcase = ({
  isDark,
  variant,
  name,
}: Props & { variant: "brand" | "primary"; name: string }) => (
  <>
    <SubSectionTitle title={`${name} variant (0 / 25 / 50 / 75 / 100)`} isDark={isDark} />
    <Samples
      isDark={isDark}
      samples={Object.fromEntries(QUARTERS.map((value) => [`${value}%`, { value, variant }]))}
    />
  </>
);

/**
 * Draws all eleven bars for each variant, 22 in total. The const assertion keeps the two names as
 * literal types, which the variant prop needs.
 */
const StepShowcase = ({ isDark }: Props) => (
  <>
    <SubSectionTitle title="Figma spec (10% steps)" isDark={isDark} />
    {(["brand", "primary"] as const).map((variant) => (
      <View key={variant} style={styles.tight}>
        {STEPS.map((value) => (
          <Progress key={value} value={value} variant={variant} />
        ))}
      </View>
    ))}
  </>
);

/**
 * Both bars read one value, so a press moves them together with the caption.
 */
function InteractiveShowcase({ isDark }: Props) {
  const [value, setValue] = useState(40);
  const { toggle } = getFrameColors(isDark);
  // A function that returns an element, called inline instead of being used as a component. A
  // component defined here would be a new type on every render, and its buttons would remount each
  // time. The updater form works from the latest value, so quick presses add up, and the result is
  // held within 0 to 100: from 40, six presses of "+ 10" reach 100 and a seventh leaves it there.
  const button = (label: string, step: number) => (
    <Pressable
      accessibilityRole="button"
      onPress={() => setValue((known) => Math.min(100, Math.max(0, known + step)))}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: toggle.background },
        pressed && styles.pressed,
      ]}
    >
      <Typo size="sm" weight="semibold" leading="none" style={{ color: toggle.text }}>
        {label}
      </Typo>
    </Pressable>
  );
  return (
    <>
      <SubSectionTitle title="Interactive (+/- 10)" isDark={isDark} />
      <View style={styles.group}>
        <Caption weight="regular" isDark={isDark}>{`value: ${value}`}</Caption>
        <Progress value={value} variant="brand" />
        <Progress value={value} variant="primary" />
      </View>
      <View style={styles.row}>
        {button("- 10", -10)}
        {button("+ 10", 10)}
      </View>
    </>
  );
}

function ProgressExampleContent(props: ExampleContentProps) {
  const { isDark } = props;
  // Lives inside the component to pick up isDark, and puts a subtitle above the bars of one table.
  const titled = (title: string, samples: Record<string, ProgressProps>) => (
    <>
      <SubSectionTitle title={title} isDark={isDark} />
      <Samples isDark={isDark} samples={samples} />
    </>
  );
  return (
    <ExampleScroll {...props}>
      <Sections
        isDark={isDark}
        sections={{
          Brand: <VariantShowcase variant="brand" name="Brand" isDark={isDark} />,
          Primary: <VariantShowcase variant="primary" name="Primary" isDark={isDark} />,
          "Figma Step Reference": <StepShowcase isDark={isDark} />,
          Interactive: <InteractiveShowcase isDark={isDark} />,
          "Custom Width": titled("Custom width (via style prop)", WIDTHS),
          "Border Radius": titled("Border radius (0 / 4 / 9999)", RADII),
          "Edge Cases": titled("Edge cases (clamp)", BEYOND),
          "Code Example": <CodeBlock code={code} isDark={isDark} />,
        }}
      />
    </ExampleScroll>
  );
}

export const ProgressExampleScreen = createExampleScreen(ProgressExampleContent);
