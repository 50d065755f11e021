/*
 * Gathers menus of several kinds on one page: a long-press menu, a popover for sorting, and a
 * select sheet opened by a separate button, along with examples from a neighbouring module. The
 * section owns a text log and hands its writer to the examples that report events. The popover
 * keeps its choice to itself and shows it in its trigger. Open state is held by the examples here
 * that need it, not by the section.
 */
import ArrowUpDown from "lucide-react-native/icons/arrow-up-down";
import Check from "lucide-react-native/icons/check";
import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { ContextMenu } from "@/components/common/design/ContextMenu";
import { Popover, usePopoverContext } from "@/components/common/design/Popover";
import { Pressable } from "@/components/common/design/Pressable";
import { SelectSheet } from "@/components/common/design/SelectSheet";
import type { SelectOption } from "@/components/common/design/select/useSelection";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { AppMenuExamples, SelectInDialog } from "./AppMenuExamples";

const EPISODES = Array.from({ length: 12 }, (_, index) => `${index + 1}화`);

/**
 * The trigger handles two gestures: the long press belongs to the menu, and onPress is passed
 * separately for a plain press. The rows have no handlers, so they only give the menu its twelve
 * lines of content.
 */
const HeldMenu = ({ onPress }: { onPress: () => void }) => (
  <ContextMenu.Root>
    <ContextMenu.Trigger triggerType="longPress" onPress={onPress}>
      <View p={8} rounded="rounded-md" bg="muted">
        <Typo size="sm">길게 누르기</Typo>
      </View>
    </ContextMenu.Trigger>
    <ContextMenu.Content side="bottom">
      {EPISODES.map((label) => (
        <ContextMenu.Row key={label}>
          <Typo size="sm">{label}</Typo>
        </ContextMenu.Row>
      ))}
    </ContextMenu.Content>
  </ContextMenu.Root>
);

const SORTS = ["최신순", "인기순", "회차순"];

/**
 * Reads the open state from the popover context, so it has to be rendered inside Popover.Root. Its
 * background is set only while the popover is open.
 */
const Pill = ({ label }: { label: string }) => (
  <View ph={10} pv={6} rounded="rounded-full" bg={usePopoverContext().isOpen ? "accent" : undefined}>
    <Typo size="sm" weight="medium">
      {label}
    </Typo>
  </View>
);

/**
 * Also depends on the popover context, here to close the popover from inside its own content.
 */
function Option({ label, isChosen, onSelect }: { label: string; isChosen: boolean; onSelect: () => void }) {
  const { close } = usePopoverContext();
  return (
    <Pressable
      role="button"
      aria-selected={isChosen}
      row
      items="center"
      justify="between"
      ph={12}
      height={40}
      onPress={() => {
        // The choice is stored before closing starts. The result of close() isn't awaited, so
        // nothing after it may rely on the popover being gone.
        onSelect();
        void close();
      }}
    >
      <Typo size="sm">{label}</Typo>
      {isChosen && (
        <ThemedIcon color="brand">
          <Check />
        </ThemedIcon>
      )}
    </Pressable>
  );
}

/**
 * The popover is controlled: isOpen changes only through onOpenChange, whether the trigger or an
 * option asks for it. `sort` is both the trigger's label and the value compared to mark the chosen
 * option, so its starting text must be spelled exactly as in SORTS.
 */
function PopoverExample() {
  const [isOpen, setOpen] = useState(false);
  const [sort, setSort] = useState("최신순");
  return (
    <HStack justifyContent="flex-end">
      <Popover.Root open={isOpen} onOpenChange={setOpen}>
        <Popover.Trigger>
          <Pill label={sort} />
        </Popover.Trigger>
        <Popover.Content align="end" p="spacing-1">
          <View width={180}>
            {SORTS.map((label) => (
              <Option key={label} label={label} isChosen={label === sort} onSelect={() => setSort(label)} />
            ))}
          </View>
        </Popover.Content>
      </Popover.Root>
    </HStack>
  );
}

/**
 * The first entry is the starting choice. The last one is disabled, to show an option that can't
 * be picked.
 */
const ORDERS: SelectOption[] = [
  { value: "popular", label: "인기순" },
  { value: "latest", label: "최신순" },
  { value: "near", label: "가까운 순", disabled: true },
];

/**
 * Uses a sheet with no trigger of its own. The button sets isOpen directly, and the sheet reports
 * further changes through onOpenChange, so both meet in the same state. Spreading an option passes
 * its value, label and disabled flag to the item at once.
 */
function SheetWithoutField({ addToLog }: { addToLog: (text: string) => void }) {
  const [isOpen, setIsOpen] = useState(false);
  const [order, setOrder] = useState(ORDERS[0]);
  return (
    <>
      <Button
        variant="secondary"
        leftIcon={ArrowUpDown}
        label={`정렬: ${order?.label}`}
        onPress={() => setIsOpen(true)}
      />
      <SelectSheet.Root
        isOpen={isOpen}
        onOpenChange={(next) => {
          // The state has to follow `next`, or the controlled sheet would keep its old state. The
          // button itself logs nothing; lines about opening and closing come from here.
          setIsOpen(next);
          addToLog(next ? "열림" : "닫힘");
        }}
        currentOption={order}
        onChange={setOrder}
      >
        <SelectSheet.Content enableDynamicSizing>
          {ORDERS.map((option) => (
            <SelectSheet.Item key={option.value} {...option} onPress={() => addToLog(option.label)}>
              <SelectSheet.ItemText>{option.label}</SelectSheet.ItemText>
              <SelectSheet.ItemIndicator />
            </SelectSheet.Item>
          ))}
        </SelectSheet.Content>
      </SelectSheet.Root>
    </>
  );
}

export default function MenusSection() {
  const [log, setLog] = useState<string[]>([]);
  // The updater form lets two events in a row, such as an item press and the sheet closing, both
  // add their line without overwriting each other.
  const addToLog = (text: string) => setLog((lines) => [...lines, text]);
  return (
    <>
      <Typo testID="log" size="xs">
        {log.join(", ")}
      </Typo>
      <HeldMenu onPress={() => addToLog("눌림")} />
      <PopoverExample />
      <SelectInDialog />
      <SheetWithoutField addToLog={addToLog} />
      <AppMenuExamples addToLog={addToLog} />
    </>
  );
}
