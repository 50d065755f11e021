/*
 * Renders the required, single-line series name input with a length limit and counter; the value
 * is controlled by the parent.
 */
import { TextField, TextFieldCounter } from "@/components/common/design/TextField";
import { NAME_MAX_LENGTH } from "@/features/series/editor";

type Props = { value: string; isReadOnly?: boolean; onChange: (text: string) => void };

export const NameField = ({ value, isReadOnly, onChange }: Props) => (
  <TextField
    label="시리즈 제목"
    essential
    description="세계관이나 작품 관계가 드러나도록 지어주세요"
    placeholder="내 시리즈"
    value={value}
    onChangeText={onChange}
    maxLength={NAME_MAX_LENGTH}
    minHeight={40}
    rightAdornment={<TextFieldCounter />}
    textInputProps={{ multiline: false, readOnly: isReadOnly }}
  />
);
