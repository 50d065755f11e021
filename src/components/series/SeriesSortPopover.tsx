/*
 * Offers sort orders in a popover. A pill shows the label of the current order and opens the list,
 * and pressing a row reports its value and closes the list. The root component holds the open
 * state, which the pill and the rows reach through the popover's context; the chosen order itself
 * belongs to the caller, so the pill changes only when a new sort comes in.
 */
import Check from "lucide-react-native/icons/check";
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { useState } from "react";
import { Popover, usePopoverContext } from "@/components/common/design/Popover";
import { Pressable } from "@/components/common/design/Pressable";
import { getOptionProps } from "@/components/common/design/pressable/rowProps";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

type Option<Value> = { value: Value; label: string };
/**
 * The current sort is a plain string, so it may be a value that no option has. The pill then has
 * no label and no row is checked, while onSelect still gets only values of the options.
 */
type Props<Value> = { options: readonly Option<Value>[]; sort: string; onSelect: (value: Value) => void };

function SortPill({ label }: { label: string }) {
  // Comes from the context, so the pill must be rendered inside Popover.Root.
  const { isOpen } = usePopoverContext();
  return (
    <View
      row
      items="center"
      gap={4}
      height={28}
      ph={10}
      rounded="rounded-full"
      bg={isOpen ? "accent" : undefined}
    >
      <Typo size="sm" weight="medium" leading="none" fontColor={isOpen ? "lineGray1" : "lineGray2"}>
        {label}
      </Typo>
      <ThemedIcon width={12} color="lineGray2">
        <ChevronDown />
      </ThemedIcon>
    </View>
  );
}

type ItemProps = { label: string; isSelected: boolean; onSelect: () => void };

function SortOptionItem({ label, isSelected, onSelect }: ItemProps) {
  const { close } = usePopoverContext();
  return (
    <Pressable
      {...getOptionProps("text", isSelected)}
      row
      items="center"
      justify="between"
      height={40}
      ph={12}
      pressedEffect
      onPress={() => {
        // The choice is reported before the popover closes, and the close is not awaited, so the
        // caller can react while the list is still going away.
        onSelect();
        void close();
      }}
    >
      <Typo size="sm" fontColor="popoverForeground">
        {label}
      </Typo>
      {isSelected && (
        <ThemedIcon color="brand">
          <Check />
        </ThemedIcon>
      )}
    </Pressable>
  );
}

/**
 * Value is inferred from the options, which gives onSelect their exact union instead of string
 * when they are typed that narrowly.
 */
export function SeriesSortPopover<Value extends string>({ options, sort, onSelect }: Props<Value>) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Popover.Root open={isOpen} onOpenChange={setOpen}>
      <Popover.Trigger>
        <SortPill label={options.find(({ value }) => value === sort)?.label ?? ""} />
      </Popover.Trigger>
      <Popover.Content align="end" p={4}>
        <View width={204} role="menu">
          {options.map(({ value, label }) => (
            <SortOptionItem
              key={value}
              label={label}
              isSelected={value === sort}
              onSelect={() => onSelect(value)}
            />
          ))}
        </View>
      </Popover.Content>
    </Popover.Root>
  );
}
