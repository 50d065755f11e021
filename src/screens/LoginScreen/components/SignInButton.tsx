import type { ReactNode } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import type { ColorValue } from "@/components/common/design/utils/colors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

type Props = {
  label: string;
  bgColor: ColorValue;
  color?: ColorToken;
  icon?: ReactNode;
  onPress: () => void;
};

export const SignInButton = ({ label, bgColor, color = "primary", icon, onPress }: Props) => (
  <HStack.Pressable
    accessibilityRole="button"
    bgColor={bgColor}
    height={52}
    borderRadius={12}
    alignItems="center"
    justifyContent="center"
    gap={8}
    onPress={onPress}
  >
    {icon && <ThemedIcon color={color}>{icon}</ThemedIcon>}
    <Typo weight="semibold" fontColor={color} leading="none">
      {label}
    </Typo>
  </HStack.Pressable>
);
