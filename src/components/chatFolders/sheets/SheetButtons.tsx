import { Platform } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button, type ButtonProps } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";

type Props = Record<"secondary" | "primary", Pick<ButtonProps, "label" | "disabled" | "loading" | "onPress">>;

/** The two answers at the foot of a sheet. */
export function SheetButtons({ secondary, primary }: Props) {
  const { bottom } = useSafeAreaInsets();
  // On Android the sheet itself keeps clear of the navigation bar.
  const inset = Platform.OS === "android" ? 0 : bottom;
  return (
    <HStack gap={8} ph={20} pt={12} pb={inset + 8}>
      <Button {...secondary} variant="secondary" flex={1} />
      <Button {...primary} variant="primary" flex={1} />
    </HStack>
  );
}
