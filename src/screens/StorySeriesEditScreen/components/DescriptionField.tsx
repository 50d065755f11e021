/*
 * Renders the description input with its length limit and counter, and passes layout and selection
 * events up to the parent.
 */
import { type LayoutChangeEvent, type TextInputSelectionChangeEvent, View } from "react-native";
import { TextField, TextFieldCounter } from "@/components/common/design/TextField";
import { DESCRIPTION_MAX_LENGTH } from "@/features/series/editor";

type Props = {
  value: string;
  isReadOnly?: boolean;
  onChange: (text: string) => void;
  onLayout: (event: LayoutChangeEvent) => void;
  onSelectionChange: (event: TextInputSelectionChangeEvent) => void;
};

/**
 * onLayout is attached to the wrapper, so it reports the whole field with label and counter. Its y
 * is relative to the parent, which matters to a caller that scrolls by it.
 */
export const DescriptionField = ({ value, isReadOnly, onChange, onLayout, onSelectionChange }: Props) => (
  <View onLayout={onLayout}>
    <TextField
      label="설명"
      description="시리즈의 세계관이나 전체 줄거리를 간략하게 소개해주세요"
      placeholder="시리즈에 대한 설명을 입력해주세요"
      value={value}
      onChangeText={onChange}
      maxLength={DESCRIPTION_MAX_LENGTH}
      minHeight={100}
      bottomAdornment={<TextFieldCounter />}
      textInputProps={{ readOnly: isReadOnly, onSelectionChange }}
    />
  </View>
);
