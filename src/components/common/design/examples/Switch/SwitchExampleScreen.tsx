/*
 * Shows the switch in its variants, directions and states from a table of props, followed by bare
 * switches and a usage text. The table is walked twice: the outer keys become section titles and
 * the inner keys become block titles. Entries marked `disabled` are drawn directly with their
 * fixed value, while the others go through a wrapper that holds the value in state, so each can be
 * operated on its own. The sections built this way are merged with the two handwritten ones before
 * they are drawn.
 */
import { useState } from "react";
import { View } from "react-native";
import {
  createExampleScreen,
  type ExampleContentProps,
  ExampleScroll,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { CodeBlock, ExampleRow, FieldBlock, Sections } from "@/components/common/design/examples/frame/parts";
import { Switch, type SwitchProps } from "@/components/common/design/Switch";

const TEXTS = { label: "Label", description: "Description" };
/**
 * Combined by spreading in the table below: `{ ...OFF, ...FIXED }` yields the label "Disabled
 * Off", value false, disabled, the "Cannot be toggled" description and the card variant.
 */
const OFF = { label: "Disabled Off", value: false, disabled: true };
const ON = { label: "Disabled On", value: true, disabled: true };
/**
 * `as const` keeps "card" a literal type. Without it the property would widen to `string`, which
 * does not fit a prop typed as a union of variant names.
 */
const FIXED = { description: "Cannot be toggled", variant: "card" } as const;

/** By section and group. */
const GROUPS: Record<string, Record<string, SwitchProps[]>> = {
  Variants: {
    "Card Variant": [
      { ...TEXTS, variant: "card" },
      { ...TEXTS, variant: "card", value: true },
    ],
    "Plain Variant": [
      { ...TEXTS, variant: "plain" },
      { ...TEXTS, variant: "plain", value: true },
    ],
  },
  Direction: {
    "Right Direction (Default)": [
      { ...TEXTS, direction: "right" },
      { ...TEXTS, direction: "right", variant: "card", value: true },
    ],
    "Left Direction": [
      { ...TEXTS, direction: "left" },
      { ...TEXTS, direction: "left", variant: "card", value: true },
    ],
  },
  States: {
    "Default State": [
      { variant: "card", label: "Unselected", description: "Toggle is off" },
      { variant: "card", label: "Selected", description: "Toggle is on", value: true },
    ],
    "Disabled State": [
      { ...OFF, ...FIXED },
      { ...ON, ...FIXED },
    ],
    "Plain Disabled": [
      { ...OFF, variant: "plain" },
      { ...ON, variant: "plain" },
    ],
  },
};
/**
 * Starting values for the switches without a label, three off and then three on. The accessibility
 * label counts from one, so index 3, the first that is on, is announced as "Toggle 4".
 */
const BARE = [false, false, false, true, true, true];

/**
 * Text for display: nothing in it is run or type-checked, so a change to the switch's props has to
 * be copied here by hand. A backtick or a dollar sign with a brace inside it would end or alter
 * the template literal.
 */
const code = `
import { Switch } from "@orvane/design-system";

// 기본 사용 (plain, right)
const [isEnabled, setIsEnabled] = useState(false);
<Switch
  value={isEnabled}
  onValueChange={setIsEnabled}
  label="알림 설정"
  description="푸시 알림을 받습니다"
/>

// Card variant
<Switch
  variant="card"
  value={isEnabled}
  onValueChange={setIsEnabled}
  label="다크 모드"
  description="어두운 테마를 사용합니다"
/>

// Left direction
<Switch direction="left" value={isEnabled} onValueChange={setIsEnabled} label="자동 저장" />

// Disabled
<Switch disabled value label="비활성화됨" />

// Toggle only (라벨 없음)
<Switch value={isEnabled} onValueChange={setIsEnabled} />
`;

/**
 * Takes `value` out of the props as the starting point and keeps the current value in state;
 * entries without one start off. The remaining props are spread last, so an `onValueChange` among
 * them would replace `setValue` and the switch would stop following its own changes.
 */
function LiveSwitch({ value: start = false, ...props }: SwitchProps) {
  // React reads `start` on the first render only; a later change of the incoming `value` does not
  // move a mounted switch.
  const [value, setValue] = useState(start);
  return <Switch value={value} onValueChange={setValue} {...props} />;
}

const ToggleOnlyShowcase = ({ isDark }: { isDark: boolean }) => (
  <FieldBlock title="Toggle Only (No Label)" isDark={isDark}>
    <ExampleRow>
      {BARE.map((value, index) => (
        <LiveSwitch key={index} value={value} accessibilityLabel={`Toggle ${index + 1}`} />
      ))}
    </ExampleRow>
    <ExampleRow>
      <Switch disabled value={false} accessibilityLabel="Disabled off" />
      <Switch disabled value accessibilityLabel="Disabled on" />
    </ExampleRow>
  </FieldBlock>
);

function SwitchExampleContent(props: ExampleContentProps) {
  const { isDark } = props;
  // Produces pairs of section title and blocks, the shape `Object.fromEntries` needs below.
  // "Toggle Only" and "Code Example" are written after the spread, so a group with one of those
  // names would be overwritten by them.
  const sections = Object.entries(GROUPS).map(([section, groups]) => [
    section,
    Object.entries(groups).map(([title, switches]) => (
      <FieldBlock key={title} title={title} isDark={isDark}>
        <View style={{ gap: 12 }}>
          {switches.map((each, index) =>
            each.disabled ? <Switch key={index} {...each} /> : <LiveSwitch key={index} {...each} />,
          )}
        </View>
      </FieldBlock>
    )),
  ]);
  return (
    <ExampleScroll {...props}>
      <Sections
        isDark={isDark}
        sections={{
          ...Object.fromEntries(sections),
          "Toggle Only": <ToggleOnlyShowcase isDark={isDark} />,
          "Code Example": <CodeBlock code={code} isDark={isDark} />,
        }}
      />
    </ExampleScroll>
  );
}

export const SwitchExampleScreen = createExampleScreen(SwitchExampleContent);
