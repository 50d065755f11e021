/*
 * Shows a sort picker built from a popover: the trigger displays the chosen label and the content
 * lists three options. The open flag and the sort are state of the example, while the pill and the
 * options reach the popover through its context, so both belong inside its root. Choosing an
 * option updates the sort first and then closes the popover.
 */
import Check from "lucide-react-native/icons/check";
import { useState } from "react";
import { Popover, usePopoverContext } from "@/components/common/design/Popover";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

const SORTS = ["최신순", "인기순", "회차순"];

/**
 * Reads the open state from context, so the background is accent while the popover is open and
 * unset otherwise.
 */
const Pill = ({ label }: { label: string }) => (
  <View ph={10} pv={6} rounded="rounded-full" bg={usePopoverContext().isOpen ? "accent" : undefined}>
    <Typo size="sm" weight="medium">
      {label}
    </Typo>
  </View>
);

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
        // Stores the choice before closing. The void drops whatever close returns, so nothing here
        // waits for it.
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

export function PopoverExample() {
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
