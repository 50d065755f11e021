import X from "lucide-react-native/icons/x";
import { type ReactNode, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import type { ColorValue } from "@/components/common/design/utils/resolveColorValue";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { TooltipPointer, type TooltipPosition } from "./tooltip/TooltipPointer";

type Props = {
  color?: ColorValue;
  textColor?: ColorValue;
  typoSize?: TypoProps["size"];
  typoLeading?: TypoProps["leading"];
  typoWeight?: TypoProps["weight"];
  content?: string;
  children?: ReactNode;
  pv?: number;
  ph?: number;
  gap?: number;
  position?: TooltipPosition;
  /** Sets the pointer's offsets and the room left for it; the pointer keeps its size. */
  tipSize?: number;
  radius?: number;
  showCloseButton?: boolean;
  closeButtonColor?: ColorValue;
  closeButtonSize?: number;
  onClose?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  bubble: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  text: { flexShrink: 1 },
});

/** A speech bubble that stands where its parent puts it. The screen decides when it shows. */
export function Tooltip({
  color = "primary",
  textColor = "card",
  typoSize = "xs",
  typoLeading = "none",
  typoWeight = "medium",
  content = "",
  children,
  pv = 8,
  ph = 12,
  gap = 4,
  position = "right",
  tipSize = 10,
  radius = 8,
  showCloseButton = true,
  closeButtonColor = "card",
  closeButtonSize,
  onClose,
  containerStyle,
}: Props) {
  const { resolveColor } = useColors();
  const [containerSize, setContainerSize] = useState({ width: 0, height: 0 });
  const isBeside = position === "left" || position === "right";
  const room = { [isBeside ? "paddingHorizontal" : "paddingVertical"]: tipSize - 2 };
  const bubble = {
    backgroundColor: resolveColor(color),
    borderRadius: radius,
    paddingVertical: pv,
    paddingHorizontal: ph,
    gap,
  };
  return (
    <View
      style={[room, containerStyle]}
      onLayout={({ nativeEvent: { layout } }) =>
        setContainerSize({ width: layout.width, height: layout.height })
      }
    >
      <TooltipPointer color={color} tipSize={tipSize} position={position} containerSize={containerSize} />
      <View style={[styles.bubble, bubble]}>
        {content !== "" && (
          <Typo
            size={typoSize}
            leading={typoLeading}
            weight={typoWeight}
            fontColor={textColor}
            style={styles.text}
          >
            {content}
          </Typo>
        )}
        {children}
        {showCloseButton && (
          <ThemedIcon.Pressable
            role="button"
            aria-label="닫기"
            hitSlop={8}
            color={closeButtonColor}
            width={closeButtonSize}
            height={closeButtonSize}
            onPress={onClose}
          >
            <X />
          </ThemedIcon.Pressable>
        )}
      </View>
    </View>
  );
}
