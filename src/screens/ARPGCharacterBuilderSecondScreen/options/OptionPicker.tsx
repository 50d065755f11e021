/*
 * Draws a field header over a pressable row that looks like a text box but only calls
 * onPressPicker. It holds no value itself: the parent passes the chosen text in and decides what
 * the press opens.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { withOpacity } from "@/components/common/design/utils/colors";
import {
  TextFieldHeader,
  type TextFieldHeaderProps,
} from "@/components/common/forms/textField/TextFieldHeader";

/**
 * Leaves out the header's own button props, as the whole row acts as the button.
 */
type Props = Omit<TextFieldHeaderProps, "buttonText" | "onPressButton"> & {
  placeholder?: string;
  value?: string;
  disabled?: boolean;
  onPressPicker: () => void;
};

/** A text field that opens a picker. */
export function OptionPicker({ placeholder, value, disabled = false, onPressPicker, ...header }: Props) {
  const { colors } = useColors();
  // An empty string counts as no value: the row and its accessibility label both fall back to the
  // placeholder, and the text turns muted. Long names are cut to one line.
  return (
    <VStack gap={12}>
      <TextFieldHeader {...header} />
      <HStack.Pressable
        role="button"
        accessibilityLabel={`${header.label}, ${value || placeholder}`}
        alignItems="center"
        justifyContent="space-between"
        gap={8}
        ph={16}
        pv={11}
        borderRadius={8}
        borderColor="lineGray3"
        bgColor={disabled ? withOpacity(colors.hover, 0.08) : "card"}
        onPress={onPressPicker}
      >
        <Typo
          leading="paragraph"
          weight="medium"
          numberOfLines={1}
          flex={1}
          fontColor={value ? "primary" : "mutedForeground"}
        >
          {value || placeholder}
        </Typo>
        <ThemedIcon icon={ChevronDown} size={20} color="lineGray2" />
      </HStack.Pressable>
    </VStack>
  );
}
