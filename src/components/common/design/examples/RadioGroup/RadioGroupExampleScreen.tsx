/*
 * Builds the RadioGroup demo screen from small showcase components, each wrapping a group in a
 * particular configuration. Option lists are module constants; Group turns a list into radio
 * items, and LiveGroup adds the selection state for the controlled demos. Disabled and
 * uncontrolled demos use Group directly with defaultItem, so no state is held for them here.
 * RadioGroupExampleContent collects the showcases by section name and passes isDark down to those
 * that need it, and createExampleScreen wraps the result for export.
 */
import { useState } from "react";
import { View } from "react-native";
import {
  createExampleScreen,
  type ExampleContentProps,
  ExampleScroll,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { Caption, CodeBlock, FieldBlock, Sections } from "@/components/common/design/examples/frame/parts";
import {
  RadioGroup,
  type RadioGroupProps,
  RadioItem,
  type RadioItemData,
} from "@/components/common/design/RadioGroup";
import { Typo } from "@/components/common/design/Typo";

const BASIC: RadioItemData[] = [
  { value: "option1", label: "Option 1" },
  { value: "option2", label: "Option 2" },
  { value: "option3", label: "Option 3" },
];
/**
 * Holds option1 and option2. slice copies the array but shares the item objects with BASIC, so
 * editing a label there changes it here too.
 */
const FIRST_TWO = BASIC.slice(0, 2);
const PLANS: RadioItemData[] = [
  { value: "starter", label: "Starter Plan", description: "Best for individuals" },
  { value: "pro", label: "Pro Plan", description: "Best for small teams" },
  { value: "enterprise", label: "Enterprise Plan", description: "Best for large organizations" },
];
/**
 * The disabled entry sits between two enabled ones, so the per-item flag can be compared with its
 * neighbours on both sides. The group itself is not disabled.
 */
const ONE_DISABLED: RadioItemData[] = [
  { value: "active1", label: "Active Option 1" },
  { value: "disabled1", label: "Disabled Option", disabled: true },
  { value: "active2", label: "Active Option 2" },
];

/**
 * Display text for CodeBlock. The compiler does not check its contents, so a change to the
 * RadioGroup API has to be carried over by hand. A backtick or a dollar sign followed by a brace
 * inside it would need escaping.
 */
const code = `
import { RadioGroup, RadioItem, type RadioItemData } from "@orvane/design-system";

const options: RadioItemData[] = [
  { value: "option1", label: "Option 1" },
  { value: "option2", label: "Option 2", description: "With description" },
  { value: "option3", label: "Option 3", disabled: true },
];

// Controlled mode
const [selected, setSelected] = useState("option1");
<RadioGroup itemVariant="card" value={selected} onChangeItem={setSelected}>
  {options.map((item) => <RadioItem key={item.value} item={item} />)}
</RadioGroup>

// Uncontrolled mode with default value
<RadioGroup itemVariant="plain" defaultItem="a" onChangeItem={(value) => console.log(value)}>
  <RadioItem item={{ value: "a", label: "A" }} />
  <RadioItem item={{ value: "b", label: "B" }} />
</RadioGroup>

// Row layout with custom gap
<RadioGroup itemVariant="plain" row gap={16}>
  <RadioItem item={{ value: "yes", label: "Yes" }} />
  <RadioItem item={{ value: "no", label: "No" }} />
</RadioGroup>

// Error state
<RadioGroup itemVariant="card" variant="error">
  <RadioItem item={{ value: "a", label: "A" }} />
</RadioGroup>
`;

type Props = { isDark: boolean };

/**
 * Supplies "card" as the default itemVariant: the props are spread after it, so a caller passing
 * itemVariant="plain" wins. Values double as React keys and must be unique within a list.
 */
const Group = ({ items, ...props }: RadioGroupProps & { items: RadioItemData[] }) => (
  <RadioGroup itemVariant="card" {...props}>
    {items.map((item) => (
      <RadioItem key={item.value} item={item} />
    ))}
  </RadioGroup>
);

/**
 * start is the value selected at mount, and note is a prefix for the caption under the group.
 * Without a note no caption is drawn.
 */
type LiveProps = RadioGroupProps & Props & { items: RadioItemData[]; start: string; note?: string };

/**
 * Controlled wrapper around Group. isDark, start and note are taken out of the props first, so
 * they do not travel on to RadioGroup.
 */
function LiveGroup({ start, note, isDark, ...props }: LiveProps) {
  // start is read on the first render alone; changing the prop later does not move the selection.
  const [selected, setSelected] = useState(start);
  // The remaining props come after value and onChangeItem, so passing either one from outside
  // would replace the local state wiring. The caption joins note and the selected value, not its
  // label: "Selected: " with option1 gives "Selected: option1".
  return (
    <>
      <Group value={selected} onChangeItem={setSelected} {...props} />
      {note && (
        <View style={{ marginTop: 12 }}>
          <Caption weight="regular" isDark={isDark}>{`${note}${selected}`}</Caption>
        </View>
      )}
    </>
  );
}

const ItemVariantShowcase = ({ isDark }: Props) => (
  <>
    <FieldBlock title="Card Variant" isDark={isDark}>
      <LiveGroup items={BASIC} start="option1" note="Selected: " isDark={isDark} />
    </FieldBlock>
    <FieldBlock title="Plain Variant" isDark={isDark}>
      <LiveGroup items={BASIC} start="option1" note="Selected: " itemVariant="plain" isDark={isDark} />
    </FieldBlock>
  </>
);

/**
 * The disabled group has no state because it uses defaultItem. In the error demo both the variant
 * and the message below are fixed, so picking an option moves the selection without clearing
 * either of them.
 */
const StateShowcase = ({ isDark }: Props) => (
  <>
    <FieldBlock title="Default" isDark={isDark}>
      <LiveGroup items={FIRST_TWO} start="option1" isDark={isDark} />
    </FieldBlock>
    <FieldBlock title="Disabled Group" isDark={isDark}>
      <Group items={FIRST_TWO} disabled defaultItem="option1" />
    </FieldBlock>
    <FieldBlock title="Individual Disabled Item" isDark={isDark}>
      <LiveGroup items={ONE_DISABLED} start="active1" isDark={isDark} />
    </FieldBlock>
    <FieldBlock title="Error State" isDark={isDark}>
      <LiveGroup items={FIRST_TWO} start="" variant="error" isDark={isDark} />
      <Typo size="xs" mt={12} style={{ color: "#FF6055" }}>
        Please select an option
      </Typo>
    </FieldBlock>
  </>
);

/**
 * The row demo must name "plain" explicitly, since Group would otherwise fall back to cards. The
 * gap values go straight through LiveGroup and Group to RadioGroup.
 */
const LayoutShowcase = ({ isDark }: Props) => (
  <>
    <FieldBlock title="Row Layout (Plain)" isDark={isDark}>
      <LiveGroup items={BASIC} start="option1" itemVariant="plain" row gap={24} isDark={isDark} />
    </FieldBlock>
    <FieldBlock title="Custom Gap (20px)" isDark={isDark}>
      <LiveGroup items={FIRST_TWO} start="option1" gap={20} isDark={isDark} />
    </FieldBlock>
  </>
);

/**
 * Calls Group without value or onChangeItem, leaving RadioGroup to track the choice after starting
 * at option2. It takes no isDark because nothing inside it asks for one.
 */
const UncontrolledShowcase = () => (
  <View style={{ gap: 12 }}>
    <Typo size="sm" fontColor="mutedForeground">
      Uses defaultItem for initial selection (uncontrolled mode)
    </Typo>
    <Group items={BASIC} defaultItem="option2" />
  </View>
);

/**
 * The keys of the sections object are non-numeric strings, so JavaScript keeps them in the order
 * written here.
 */
const RadioGroupExampleContent = (props: ExampleContentProps) => (
  <ExampleScroll {...props}>
    <Sections
      isDark={props.isDark}
      sections={{
        "Item Variants": <ItemVariantShowcase isDark={props.isDark} />,
        "With Description": (
          <LiveGroup items={PLANS} start="starter" note="Selected Plan: " isDark={props.isDark} />
        ),
        States: <StateShowcase isDark={props.isDark} />,
        "Layout Options": <LayoutShowcase isDark={props.isDark} />,
        "Uncontrolled Mode": <UncontrolledShowcase />,
        "Code Example": <CodeBlock code={code} isDark={props.isDark} />,
      }}
    />
  </ExampleScroll>
);

export const RadioGroupExampleScreen = createExampleScreen(RadioGroupExampleContent);
