/*
 * Provides the stateful Select wrappers for the Select demos, along with the option lists those
 * demos draw from. LiveSelect keeps one option and LiveChipSelect keeps an array; both feed their
 * state into Select.Root, store what onChange hands back, and can print the current selection
 * above the field. They share renderSelectItems for the menu and toLine for the caption.
 * SelectExampleScreen picks a list, a starting choice and the root props for each demo.
 */
import Hash from "lucide-react-native/icons/hash";
import Heart from "lucide-react-native/icons/heart";
import HeartPulse from "lucide-react-native/icons/heart-pulse";
import SquareHash from "lucide-react-native/icons/square-asterisk";
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { Caption } from "@/components/common/design/examples/frame/parts";
import { Select, type SelectOption } from "@/components/common/design/Select";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";

/**
 * icon is renamed to Icon because JSX treats a lowercase tag as a built-in element. The component
 * goes to Select.Item as a prop and is also rendered inside the row; options without one skip
 * ItemIcon.
 */
const renderSelectItems = (options: SelectOption[]) =>
  options.map(({ icon: Icon, ...option }) => (
    <Select.Item key={option.value} icon={Icon} {...option}>
      {Icon && (
        <Select.ItemIcon>
          <Icon />
        </Select.ItemIcon>
      )}
      <Select.ItemText>{option.label}</Select.ItemText>
      <Select.ItemIndicator />
    </Select.Item>
  ));

type Props = {
  options: SelectOption[];
  isDark: boolean;
  children?: ReactNode;
  /** Shows the selection above the field. */
  isNamed?: boolean;
  placeholder?: string;
  width: number;
  size?: "default" | "small";
  disabled?: boolean;
  error?: boolean;
};

/**
 * Uses || rather than ??, so an empty string also becomes "(none)". That covers the chip case,
 * where joining an empty selection yields "".
 */
const toLine = (choice?: string) => `Selected: ${choice || "(none)"}`;

/**
 * Whatever is not destructured, such as width, size, disabled or error, passes through to
 * Select.Root.
 */
export function LiveSelect({
  options,
  isDark,
  children,
  isNamed,
  start,
  ...root
}: Props & { start?: SelectOption }) {
  // Without start the state begins undefined, so nothing is selected and the caption reads
  // "Selected: (none)".
  const [option, setOption] = useState(start);
  return (
    <View style={{ gap: 8 }}>
      {children}
      {isNamed && <Caption isDark={isDark}>{toLine(option?.label)}</Caption>}
      <Select.Root currentOption={option} onChange={setOption} {...root}>
        <Select.Trigger />
        <Select.Content>{renderSelectItems(options)}</Select.Content>
      </Select.Root>
    </View>
  );
}

/**
 * Subtracted once for each side of the window: a width of 390 leaves a maxWidth of 350.
 */
const PAGE_INSET = 20;

type ChipProps = Props & {
  start: SelectOption[];
  /** Counts the calls of `onChange`. */
  isCounted?: boolean;
};

/**
 * Multi-select counterpart of LiveSelect. Here start is required, so the state is an array from
 * the first render, empty or not.
 */
export function LiveChipSelect({ options, isDark, children, isNamed, isCounted, start, ...root }: ChipProps) {
  const [chosen, setChosen] = useState(start);
  const [count, setCount] = useState(0);
  const { width: windowWidth } = useWindowFrame();
  return (
    <View style={{ gap: 8 }}>
      {children}
      {isNamed && <Caption isDark={isDark}>{toLine(chosen.map(({ label }) => label).join(", "))}</Caption>}
      {isCounted && <Caption isDark={isDark}>{`onChange 호출 횟수: ${count} (0이어야 정상)`}</Caption>}
      <Select.Root
        mode="chip"
        currentOptions={chosen}
        maxWidth={windowWidth - 2 * PAGE_INSET}
        onChange={(next) => {
          // The updater form counts correctly even if onChange fires twice before a render.
          setCount((known) => known + 1);
          // next replaces the whole selection; nothing is merged here.
          setChosen(next);
        }}
        {...root}
      >
        <Select.Trigger />
        <Select.Content>{renderSelectItems(options)}</Select.Content>
      </Select.Root>
    </View>
  );
}

/**
 * satisfies checks the entries against SelectOption but keeps the inferred type, in which icon is
 * present on each entry.
 */
export const ICON_OPTIONS = [
  { value: "exciting", label: "Exciting", icon: SquareHash },
  { value: "basic", label: "Basic", icon: Hash },
  { value: "heart", label: "Heart", icon: HeartPulse },
  { value: "heart_outline", label: "Heart Outline", icon: Heart },
] satisfies SelectOption[];

export const LANGUAGES: SelectOption[] = [
  { value: "ko", label: "한국어" },
  { value: "en", label: "English" },
  { value: "ja", label: "日本語" },
];

/**
 * Numbers from 1, not 0: number("tag", "태그", 3) yields tag1 to tag3, labelled "태그 1" to "태그 3". A
 * count of 0 gives an empty list.
 */
const number = (value: string, label: string, count: number): SelectOption[] =>
  Array.from({ length: count }, (_, index) => ({
    value: `${value}${index + 1}`,
    label: `${label} ${index + 1}`,
  }));

export const TAGS = number("tag", "태그", 3);
export const SETTINGS = number("setting", "Setting", 4);
export const OPTIONS = number("option", "Option", 3);
/**
 * Spreading makes a new array, so OPTIONS stays at three entries.
 */
export const LAST_DISABLED: SelectOption[] = [
  ...OPTIONS,
  { value: "option4", label: "Option 4 (disabled)", disabled: true },
];
export const PROMPTS: SelectOption[] = [
  { value: "basic", label: "Basic Prompt" },
  { value: "roleplay", label: "1:1 Role-Playing Prompt" },
  { value: "simulation", label: "Simulation Prompt" },
];
