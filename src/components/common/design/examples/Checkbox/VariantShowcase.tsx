/*
 * Draws the fixed checkbox samples from the tables in cases. VariantShowcase renders the whole
 * CASES table for one look, and the card and plain exports differ only in tag and variant.
 * CheckboxButtonShowcase does the same for the bare button, in an enabled and a disabled row.
 */
import { View } from "react-native";
import { Checkbox, CheckboxButton, type CheckboxProps } from "@/components/common/design/Checkbox";
import { SubSectionTitle } from "@/components/common/design/examples/frame/SubSectionTitle";
import { CaseLabel } from "./CaseLabel";
import { BOXES, CASES } from "./cases";

type Props = { isDark: boolean };

function VariantShowcase({
  isDark,
  tag,
  variant,
}: Props & { tag: string; variant?: CheckboxProps["variant"] }) {
  // Numbers run across all groups through this flat list. It holds the same objects as CASES, so
  // indexOf matches by reference: "destructive + checked" is at index 7 and becomes "P8" under tag
  // "P".
  const all = Object.values(CASES).flat();
  return Object.entries(CASES).map(([title, cases]) => (
    <View key={title} style={{ marginBottom: 20 }}>
      <SubSectionTitle title={title} isDark={isDark} />
      {cases.map((each) => {
        // Without this split, text would be spread into Checkbox as a prop.
        const { text, ...props } = each;
        return (
          <View key={text} style={{ gap: 6, marginBottom: 12 }}>
            <CaseLabel label={`${tag}${all.indexOf(each) + 1} · ${text}`} isDark={isDark} />
            <Checkbox variant={variant} label="Label" description="Description" {...props} />
          </View>
        );
      })}
    </View>
  ));
}

export const CardVariantShowcase = (props: Props) => <VariantShowcase {...props} tag="C" variant="card" />;
export const PlainVariantShowcase = (props: Props) => <VariantShowcase {...props} tag="P" />;

/**
 * The "intermediate" check precedes the truthiness check because that string is itself truthy.
 */
const toText = (checked: CheckboxProps["checked"]) =>
  checked === "intermediate" ? checked : checked ? "checked" : "unchecked";

export function CheckboxButtonShowcase({ isDark }: Props) {
  // The index is used for a number such as "B3 · checked" only when the row is enabled.
  const row = (disabled: boolean) => (
    <View style={{ flexDirection: "row", gap: 12, marginBottom: 20 }}>
      {BOXES.map((checked, index) => (
        <View key={String(checked)} style={{ flex: 1, alignItems: "center", gap: 6 }}>
          <CheckboxButton checked={checked} disabled={disabled} />
          <CaseLabel label={`${disabled ? "" : `B${index + 1} · `}${toText(checked)}`} isDark={isDark} />
        </View>
      ))}
    </View>
  );
  return (
    <>
      {row(false)}
      <SubSectionTitle title="Disabled (opacity 50%)" isDark={isDark} />
      {row(true)}
    </>
  );
}
