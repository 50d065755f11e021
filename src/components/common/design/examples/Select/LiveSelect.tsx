import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { Caption } from "@/components/common/design/examples/frame/Caption";
import { Select, type SelectOption } from "@/components/common/design/Select";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";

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
  /** What is said above it. */
  children?: ReactNode;
  /** Names the choice above the field. */
  isNamed?: boolean;
  placeholder?: string;
  width: number;
  size?: "default" | "small";
  disabled?: boolean;
  error?: boolean;
};

const toLine = (choice?: string) => `Selected: ${choice || "(none)"}`;

export function LiveSelect({
  options,
  isDark,
  children,
  isNamed,
  start,
  ...root
}: Props & { start?: SelectOption }) {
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

const PAGE_INSET = 20;

type ChipProps = Props & {
  start: SelectOption[];
  /** Counts the changes, of which there should be none. */
  isCounted?: boolean;
};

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
          setCount((known) => known + 1);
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
