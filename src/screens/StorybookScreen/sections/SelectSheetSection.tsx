/*
 * Shows the select sheet in its main forms: single choice, several choices as chips, disabled,
 * with an error, and opened from outside by a button. The choices live in the section's state and
 * return to each sheet as its current option or options. Only the last sheet writes to the log,
 * which records opening, closing and pressed items.
 */
import ArrowUpDown from "lucide-react-native/icons/arrow-up-down";
import Flame from "lucide-react-native/icons/flame";
import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { SelectSheet } from "@/components/common/design/SelectSheet";
import type { SelectOption } from "@/components/common/design/select/records";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

const genres = ["로맨스", "판타지", "무협", "추리", "공포", "일상"];
/**
 * The keys are the option values and the texts are their labels. The sheet lists them in this
 * order, since none of the keys looks like an integer.
 */
const orders = { popular: "인기순", latest: "최신순", old: "오래된 순" };

/**
 * Builds the items for both the single and the chip sheet, so a change here affects both. The name
 * serves as key, value and label, and must therefore be unique. Two names get special treatment:
 * "공포" has an icon and "추리" is disabled, while the others have neither.
 */
const rows = (names: string[]) =>
  names.map((name) => (
    <SelectSheet.Item
      key={name}
      value={name}
      label={name}
      icon={name === "공포" ? Flame : undefined}
      disabled={name === "추리"}
    >
      <SelectSheet.ItemText>{name}</SelectSheet.ItemText>
      <SelectSheet.ItemIndicator />
    </SelectSheet.Item>
  ));

export default function SelectSheetSection() {
  // Starts undefined, meaning nothing is chosen yet, which is the case the placeholder is for. The
  // chip sheet expresses the same with an empty array.
  const [genre, setGenre] = useState<SelectOption>();
  const [tags, setTags] = useState<SelectOption[]>([]);
  const [isOpen, setIsOpen] = useState(false);
  // Starts with a real choice, so the button reads "정렬: 인기순" at once. The value must be one of the
  // keys in `orders` to match an item in the sheet.
  const [order, setOrder] = useState<SelectOption>({ value: "popular", label: orders.popular });
  const [log, setLog] = useState<string[]>([]);
  const note = (text: string) => setLog((lines) => [...lines, text]);

  // The disabled and error sheets have a trigger but no content, as they only show how the field
  // looks. The last sheet is the reverse: it has content but no trigger, and the button opens it
  // through isOpen.
  return (
    <VStack gap={16}>
      <SelectSheet.Root currentOption={genre} onChange={setGenre} placeholder="장르를 골라 주세요">
        <SelectSheet.Trigger />
        <SelectSheet.Content title="장르" subtitle="이야기의 분위기를 정해요">
          {rows(genres)}
        </SelectSheet.Content>
      </SelectSheet.Root>
      <SelectSheet.Root mode="chip" currentOptions={tags} onChange={setTags} placeholder="태그를 골라 주세요">
        <SelectSheet.Trigger />
        <SelectSheet.Content title="태그" enableDynamicSizing>
          {rows(genres)}
        </SelectSheet.Content>
      </SelectSheet.Root>
      <SelectSheet.Root disabled currentOption={{ value: "no", label: "고를 수 없음" }} size="small">
        <SelectSheet.Trigger />
      </SelectSheet.Root>
      <SelectSheet.Root error placeholder="꼭 골라 주세요">
        <SelectSheet.Trigger />
      </SelectSheet.Root>
      <Button
        variant="secondary"
        leftIcon={ArrowUpDown}
        label={`정렬: ${order.label}`}
        onPress={() => setIsOpen(true)}
      />
      <SelectSheet.Root
        isOpen={isOpen}
        onOpenChange={(next) => {
          // Storing `next` keeps the controlled sheet and the button in step. Without it, a closed
          // sheet would leave isOpen true, and the next press of the button would change nothing.
          setIsOpen(next);
          note(next ? "열림" : "닫힘");
        }}
        currentOption={order}
        onChange={setOrder}
      >
        <SelectSheet.Content enableDynamicSizing>
          {Object.entries(orders).map(([value, label]) => (
            <SelectSheet.Item key={value} value={value} label={label} onPress={() => note(label)}>
              <SelectSheet.ItemText>{label}</SelectSheet.ItemText>
              <SelectSheet.ItemIndicator />
            </SelectSheet.Item>
          ))}
        </SelectSheet.Content>
      </SelectSheet.Root>
      <Typo testID="select-log" size="sm">
        {log.join(", ")}
      </Typo>
    </VStack>
  );
}
