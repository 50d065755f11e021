import { RadioGroup, RadioItem } from "@/components/common/design/RadioGroup";
import type { ChatDefaultSetting } from "@/features/chat/records";

type Mode = NonNullable<ChatDefaultSetting["maxOutputPreference"]>;

const MODES: { value: Mode; label: string }[] = [
  { value: "CREATOR_RECOMMENDED", label: "제작자 권장 설정" },
  { value: "USER_CUSTOM", label: "직접 설정" },
];

/** Who decides how long answers are. */
export const MaxOutputModeRadioGroup = ({
  value,
  disabled,
  onChange,
}: {
  value: Mode;
  disabled: boolean;
  onChange: (mode: Mode) => void;
}) => (
  <RadioGroup
    row
    value={value}
    disabled={disabled}
    onChangeItem={(next) => {
      const mode = MODES.find((each) => each.value === next);
      if (mode) onChange(mode.value);
    }}
  >
    {MODES.map((item) => (
      <RadioItem key={item.value} item={item} />
    ))}
  </RadioGroup>
);
