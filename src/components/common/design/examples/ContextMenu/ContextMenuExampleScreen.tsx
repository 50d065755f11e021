/*
 * Assembles the context menu example screen from static examples and three defined here, two of
 * which hold state. Each example receives the theme flag and wraps its live menu in a titled frame
 * beside a matching code snippet. The list of components goes to a shared list view, and a factory
 * turns that content into the exported screen.
 */
import { useState } from "react";
import { View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { ContextMenu } from "@/components/common/design/ContextMenu";
import {
  createExampleScreen,
  type ExampleContentProps,
  ExampleList,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { Caption, ExampleRow, LiveExample } from "@/components/common/design/examples/frame/parts";
import { code } from "./code";
import {
  BasicExample,
  ComplexRowLayoutExample,
  CustomContentStyleExample,
  DisabledItemsExample,
  IconTriggerExample,
  Menu,
  MenuRow,
} from "./StaticExamples";

type Props = { isDark: boolean };

/**
 * Fills press handlers where the example has no action to run; opening the menu is left to the
 * ContextMenu.Trigger around the button.
 */
const nothing = () => {};

function ControlledStateExample({ isDark }: Props) {
  // The single source for the menu's visibility: the outer buttons write it, and the menu reports
  // its own changes through `onOpenChange`. Without that callback, the caption and the menu
  // couldn't follow a close requested from inside.
  const [isOpen, setOpen] = useState(false);
  return (
    <LiveExample
      title="5. Controlled State"
      description="외부에서 열림/닫힘 상태 제어"
      code={code.controlled}
      isDark={isDark}
    >
      <View style={{ gap: 12, alignItems: "flex-start" }}>
        <View style={{ flexDirection: "row", gap: 8 }}>
          <Button size="small" variant="secondary" label="Open" onPress={() => setOpen(true)} />
          <Button size="small" variant="secondary" label="Close" onPress={() => setOpen(false)} />
        </View>
        <Caption isDark={isDark}>{`Current: ${isOpen ? "Open" : "Closed"}`}</Caption>
        <ContextMenu.Root open={isOpen} onOpenChange={setOpen}>
          <ContextMenu.Trigger>
            <Button size="default" variant="primary" label="Controlled Menu" onPress={nothing} />
          </ContextMenu.Trigger>
          <ContextMenu.Content>
            <MenuRow label="Action 1" />
            <MenuRow label="Action 2" />
          </ContextMenu.Content>
        </ContextMenu.Root>
      </View>
    </LiveExample>
  );
}

function CloseOnPressExample({ isDark }: Props) {
  const [count, setCount] = useState(0);
  // Returns a handler for a fixed step. The updater form works from the latest count, so two quick
  // presses of +1 from 0 give 2 even if no render happens between them, which matters because the
  // menu stays open for repeated presses.
  const add = (step: number) => () => setCount((known) => known + step);
  return (
    <LiveExample
      title="6. Close On Press Control"
      description="클릭 후 메뉴 닫기 제어 (closeOnPress)"
      code={code.close}
      isDark={isDark}
    >
      <View style={{ gap: 12, alignItems: "flex-start" }}>
        <Caption isDark={isDark}>{`Count: ${count}`}</Caption>
        <Menu>
          <ContextMenu.Content>
            <MenuRow label="+1 (메뉴 유지)" closeOnPress={false} onPress={add(1)} />
            <MenuRow label="-1 (메뉴 유지)" closeOnPress={false} onPress={add(-1)} />
            <MenuRow label="리셋 (메뉴 닫힘)" color="destructive" onPress={() => setCount(0)} />
          </ContextMenu.Content>
        </Menu>
      </View>
    </LiveExample>
  );
}

/**
 * `label` doubles as the button text and the React key, so it must be unique within a row.
 */
const SIDES = (["top", "right", "bottom", "left"] as const).map((side) => ({ label: side, side }));
/**
 * The side stays at bottom so that only the alignment differs between these menus.
 */
const ALIGNMENTS = ["start", "center", "end"].map((align) => ({
  label: align,
  side: "bottom" as const,
  align,
}));
/**
 * Each entry changes one offset alone, leaving the other to the component's default.
 */
const OFFSETS = [
  { label: "sideOffset 16", side: "bottom" as const, sideOffset: 16 },
  { label: "alignOffset 24", side: "bottom" as const, alignOffset: 24 },
];

/**
 * `label` is split off for the trigger and the rest of each entry is spread onto the content, so {
 * label: "start", side: "bottom", align: "start" } places the menu with just side and align. A new
 * placement prop therefore needs only a new field in the tables above. Each row is keyed by its
 * first label: "top", "start" and "sideOffset 16".
 */
const PositionExample = ({ isDark }: Props) => (
  <LiveExample
    title="Position"
    description="메뉴가 열리는 위치 (side, align, sideOffset, alignOffset)"
    code={code.position}
    isDark={isDark}
  >
    {[SIDES, ALIGNMENTS, OFFSETS].map((row) => (
      <ExampleRow key={row[0]?.label}>
        {row.map(({ label, ...placement }) => (
          <Menu key={label} size="small" label={label}>
            <ContextMenu.Content {...placement}>
              <MenuRow label="메뉴 1" onPress={nothing} />
              <MenuRow label="메뉴 2" onPress={nothing} />
            </ContextMenu.Content>
          </Menu>
        ))}
      </ExampleRow>
    ))}
  </LiveExample>
);

/**
 * The order here follows the numbers written in the titles; Position has no number and sits
 * between 6 and 7. An added example must accept `isDark`.
 */
const EXAMPLES = [
  BasicExample,
  IconTriggerExample,
  CustomContentStyleExample,
  DisabledItemsExample,
  ControlledStateExample,
  CloseOnPressExample,
  PositionExample,
  ComplexRowLayoutExample,
];

const ContextMenuExampleContent = (props: ExampleContentProps) => (
  <ExampleList title="ContextMenu Component Examples" examples={EXAMPLES} {...props} />
);

/**
 * Built once at module level, which keeps the component's identity stable across renders.
 */
export const ContextMenuExampleScreen = createExampleScreen(ContextMenuExampleContent, {
  showsToggle: false,
});
