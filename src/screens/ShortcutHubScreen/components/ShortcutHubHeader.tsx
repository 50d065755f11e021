/*
 * Draws the search field and its button. The text is fully controlled by the parent, and the
 * keyboard's search key and the button both call the same onSubmit, so the two ways of searching
 * cannot drift apart.
 */
import Search from "lucide-react-native/icons/search";
import { StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useTypographyStyle } from "@/components/common/design/hooks/useTypographyStyle";
import { HStack } from "@/components/common/design/stacks/HStack";
import { TextInput } from "@/components/common/design/TextInput";

type Props = { value: string; onChangeText: (text: string) => void; onSubmit: () => void };

const HEIGHT = 36;
/**
 * The height is fixed, and zero vertical padding leaves all of it to the text.
 */
const styles = StyleSheet.create({ input: { flex: 1, height: HEIGHT, fontSize: 14, paddingVertical: 0 } });

export function ShortcutHubHeader({ value, onChangeText, onSubmit }: Props) {
  const { colors, isDark } = useColors();
  // The lineHeight is taken out so that the shared text style does not impose one on the input. In
  // the style array the local styles come last, so their fontSize of 14 wins over any size in
  // face.
  const { lineHeight: _natural, ...face } = useTypographyStyle({ fontColor: "foreground", isDark });
  return (
    <HStack alignItems="center" gap={8} ph={16} pt={12}>
      <HStack
        flex={1}
        alignItems="center"
        gap={8}
        ph={12}
        bgColor="card"
        borderColor="border"
        borderRadius={8}
      >
        <Search width={16} height={16} color={colors.mutedForeground} />
        <TextInput
          accessibilityLabel="단축어 이름 검색"
          placeholder="단축어 이름 검색"
          placeholderTextColor={colors.mutedForeground}
          selectionColor={colors.brand}
          returnKeyType="search"
          autoCapitalize="none"
          autoCorrect={false}
          value={value}
          onChangeText={onChangeText}
          onSubmitEditing={onSubmit}
          style={[face, styles.input]}
        />
      </HStack>
      <Button label="검색" size="default" onPress={onSubmit} />
    </HStack>
  );
}
