/*
 * Draws the editor that fits the type of a control and reports each new value through `onChange`.
 * The value itself belongs to the parent; the number and object editors additionally hold the
 * typed text, because half-typed input is often not a value yet. Radio and select work with texts
 * and translate the chosen one back to the original option, so numbers or undefined survive the
 * round trip. Booleans get a switch that brings its own label, while the other editors share a
 * heading with name and description.
 */
import { type ComponentType, useState } from "react";
import { Input } from "@/components/common/design/Input";
import { RadioGroup, RadioItem } from "@/components/common/design/RadioGroup";
import { Select } from "@/components/common/design/Select";
import { Switch } from "@/components/common/design/Switch";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { NamedControl } from "./entries";
import type { ControlKind } from "./records";

type Props = { control: NamedControl; value: unknown; onChange: (value: unknown) => void };

/**
 * The text is both the label and the key by which a choice is found again, so options need
 * distinct texts: of 1 and "1", the first would be chosen for both. Undefined and the empty string
 * share one text as well.
 */
const getOptions = ({ options = [] }: NamedControl) =>
  options.map((value) => ({ value, text: value === undefined || value === "" ? "없음" : String(value) }));

function RadioEditor({ control, value, onChange }: Props) {
  const options = getOptions(control);
  return (
    <RadioGroup
      itemVariant="plain"
      value={options.find((option) => option.value === value)?.text ?? null}
      onChangeItem={(chosen) => onChange(options.find(({ text }) => text === chosen)?.value)}
    >
      {options.map(({ text }) => (
        <RadioItem key={text} item={{ value: text, label: text }} />
      ))}
    </RadioGroup>
  );
}

function SelectEditor({ control, value, onChange }: Props) {
  const options = getOptions(control);
  const current = options.find((option) => option.value === value)?.text;
  return (
    <Select.Root
      placeholder="고르기"
      currentOption={current === undefined ? undefined : { value: current, label: current }}
      onChange={(chosen) => onChange(options.find(({ text }) => text === chosen.value)?.value)}
    >
      <Select.Trigger />
      <Select.Content>
        {options.map(({ text }) => (
          <Select.Item key={text} value={text} label={text}>
            <Select.ItemText>{text}</Select.ItemText>
            <Select.ItemIndicator />
          </Select.Item>
        ))}
      </Select.Content>
    </Select.Root>
  );
}

const TextEditor = ({ control, value, onChange }: Props) => (
  <Input accessibilityLabel={control.name} value={String(value ?? "")} onChangeText={onChange} />
);

/** `min` and `max` apply on blur: 15 begins with a 1. */
function NumberEditor({ control: { name, min = -Infinity, max = Infinity }, value, onChange }: Props) {
  // Undefined means that nobody is typing and the field shows `value`. An empty string is
  // different: it lets the field be cleared while it is edited.
  const [typed, setTyped] = useState<string>();
  const apply = () => {
    const number = Number(typed);
    // Number("") is 0, so blank text has to be ruled out separately. With `min` 10 and `max` 20,
    // 25 becomes 20 and 5 becomes 10, while "abc" changes nothing.
    if (typed?.trim() && Number.isFinite(number)) onChange(Math.min(Math.max(number, min), max));
    // Dropping the text shows the applied value, or the former one after invalid input. It also
    // makes the blur that follows a submit harmless, as there is nothing left to apply.
    setTyped(undefined);
  };
  return (
    <Input
      accessibilityLabel={name}
      inputMode="numeric"
      value={typed ?? String(value ?? "")}
      onChangeText={setTyped}
      onBlur={apply}
      onSubmitEditing={apply}
    />
  );
}

function ObjectEditor({ control, value, onChange }: Props) {
  // Stays set after a valid change, since showing the newly formatted JSON would move the text
  // under the cursor.
  const [typed, setTyped] = useState<string>();
  const [isValid, setValid] = useState(true);
  const change = (text: string) => {
    setTyped(text);
    try {
      // Throws on unfinished JSON before anything is reported, so the example keeps the last valid
      // value while the field shows an error.
      onChange(JSON.parse(text));
      setValid(true);
    } catch {
      setValid(false);
    }
  };
  return (
    <Input
      multiline
      clearable={false}
      accessibilityLabel={control.name}
      state={isValid ? "enabled" : "error"}
      value={typed ?? JSON.stringify(value, null, 2) ?? ""}
      onChangeText={change}
    />
  );
}

/**
 * Booleans are missing because `ControlEditor` returns a switch before it looks here. The type
 * demands an editor for each other kind, so a new kind fails to compile until it has one.
 */
const EDITORS: Record<Exclude<ControlKind, "boolean">, ComponentType<Props>> = {
  radio: RadioEditor,
  select: SelectEditor,
  number: NumberEditor,
  text: TextEditor,
  color: TextEditor,
  date: TextEditor,
  object: ObjectEditor,
};

export function ControlEditor({ control, value, onChange }: Props) {
  const { name, description, type } = control;
  if (type === "boolean")
    return <Switch label={name} description={description} value={Boolean(value)} onValueChange={onChange} />;
  const Editor = EDITORS[type];
  return (
    <VStack gap={8}>
      <VStack gap={4}>
        <Typo size="sm" weight="medium" leading="none">
          {name}
        </Typo>
        {description && (
          <Typo size="xs" leading="none" fontColor="mutedForeground">
            {description}
          </Typo>
        )}
      </VStack>
      <Editor control={control} value={value} onChange={onChange} />
    </VStack>
  );
}
