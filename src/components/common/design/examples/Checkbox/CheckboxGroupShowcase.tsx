/*
 * Shows checkboxes working together, first as a hand-built select-all list and then as two
 * CheckboxGroup samples. SelectAll keeps one array of selected keys and derives both the parent
 * and the child boxes from it. The groups are fed from constant item tables and get no selection
 * state from here.
 */
import { useState } from "react";
import { View } from "react-native";
import { Checkbox, CheckboxGroup, CheckboxItem } from "@/components/common/design/Checkbox";
import { SubSectionTitle } from "@/components/common/design/examples/frame/SubSectionTitle";

const OPTIONS = { a: "옵션 A", b: "옵션 B", c: "옵션 C" };
/**
 * Taken from OPTIONS so that the total used by the parent box follows the table.
 */
const ALL = Object.keys(OPTIONS);

/**
 * "option1" is also named in defaultItems below, so the two must change together.
 */
const CARDS = [
  { value: "option1", label: "옵션 1", description: "첫 번째 카드 옵션" },
  { value: "option2", label: "옵션 2", description: "두 번째 카드 옵션" },
  { value: "option3", label: "옵션 3", description: "비활성화된 옵션", disabled: true },
];
const ROW = ["1", "2", "3"].map((value) => ({ value, label: `Item ${value}` }));

/**
 * Ticking a child appends its key and unticking filters it out; the parent either takes ALL or
 * empties the array.
 */
function SelectAll() {
  const [selected, setSelected] = useState(["a"]);
  // Yields false for an empty selection. From ["a"], ticking b leaves the parent "intermediate" at
  // 2 of 3, and ticking c makes the lengths equal, so it turns true.
  const some = selected.length > 0 && "intermediate";
  return (
    <View style={{ gap: 12 }}>
      <Checkbox
        label="전체 선택"
        checked={selected.length === ALL.length || some}
        onCheckedChange={(isOn) => setSelected(isOn ? ALL : [])}
      />
      <View style={{ gap: 12, paddingLeft: 24 }}>
        {Object.entries(OPTIONS).map(([key, label]) => (
          <Checkbox
            key={key}
            label={label}
            checked={selected.includes(key)}
            onCheckedChange={(isOn) =>
              setSelected(isOn ? [...selected, key] : selected.filter((each) => each !== key))
            }
          />
        ))}
      </View>
    </View>
  );
}

export const CheckboxGroupShowcase = ({ isDark }: { isDark: boolean }) => (
  <View style={{ gap: 24 }}>
    <View>
      <SubSectionTitle title="전체 선택 (Plain + intermediate)" isDark={isDark} />
      <SelectAll />
    </View>
    <View>
      <SubSectionTitle title="CheckboxGroup (Card itemVariant)" isDark={isDark} />
      <CheckboxGroup itemVariant="card" defaultItems={["option1"]}>
        {CARDS.map((item) => (
          <CheckboxItem key={item.value} item={item} />
        ))}
      </CheckboxGroup>
    </View>
    <View>
      <SubSectionTitle title="CheckboxGroup (Row · Plain)" isDark={isDark} />
      <CheckboxGroup row gap={16} itemVariant="plain">
        {ROW.map((item) => (
          <CheckboxItem key={item.value} item={item} />
        ))}
      </CheckboxGroup>
    </View>
  </View>
);
