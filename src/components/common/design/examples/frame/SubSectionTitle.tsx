/*
 * Renders a small semibold title with an optional description below it, both coloured for the
 * theme.
 */
import { View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { getFrameColors } from "./getFrameColors";

type Props = { title: string; description?: string; isDark: boolean };

/**
 * The gap of 4 applies between the two texts, so a lone title gets no extra space.
 */
export function SubSectionTitle({ title, description, isDark }: Props) {
  const colors = getFrameColors(isDark);
  return (
    <View style={{ marginBottom: 12, gap: 4 }}>
      <Typo size="sm" weight="semibold" style={{ color: colors.subTitle }}>
        {title}
      </Typo>
      {description && (
        <Typo size="xs" weight="regular" style={{ color: colors.description }}>
          {description}
        </Typo>
      )}
    </View>
  );
}
