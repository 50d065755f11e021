/*
 * Opens a select sheet from an ordinary button instead of a select field, and shows the chosen
 * order in the button's label. The open flag and the order are both held here and passed to the
 * sheet, which reports back through callbacks. Changes of the open state and item presses also go
 * to the caller's log.
 */
import ArrowUpDown from "lucide-react-native/icons/arrow-up-down";
import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { SelectSheet } from "@/components/common/design/SelectSheet";
import type { SelectOption } from "@/components/common/design/select/records";

const ORDERS: SelectOption[] = [
  { value: "popular", label: "인기순" },
  { value: "latest", label: "최신순" },
  { value: "near", label: "가까운 순", disabled: true },
];

export function SheetWithoutField({ addToLog }: { addToLog: (text: string) => void }) {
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
          // Runs when the sheet reports a change. The button sets the flag directly, so its press
          // does not log 열림 by itself; that entry depends on the sheet calling back here.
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
