/*
 * Lays out a bar with the left element and title grouped at one end and an optional right element
 * pushed to the other. It holds no state and no timer: showing and hiding are up to whoever
 * renders it.
 */
import type { ReactNode } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";

type Props = {
  title: string;
  leftElement?: ReactNode;
  rightElement?: ReactNode;
  bgColor?: ColorToken;
  textColor?: ColorToken;
  typoSize?: TypoProps["size"];
  typoLeading?: TypoProps["leading"];
  typoWeight?: TypoProps["weight"];
  onPress?: () => void;
  ph?: number;
  pv?: number;
  leftSpacing?: number;
};

export function SnackBar({
  title,
  leftElement,
  rightElement,
  bgColor = "chatForeground",
  textColor = "whiteAllMode",
  typoSize = "sm",
  typoLeading = "none",
  typoWeight = "semibold",
  onPress,
  ph = 15,
  pv = 15,
  leftSpacing = 8,
}: Props) {
  // Built once, so the pressable and the plain bar show the same content.
  const content = (
    <>
      <HStack alignItems="center" gap={leftSpacing} flexShrink={1}>
        {leftElement}
        <Typo size={typoSize} leading={typoLeading} weight={typoWeight} fontColor={textColor}>
          {title}
        </Typo>
      </HStack>
      {rightElement && <HStack alignItems="center">{rightElement}</HStack>}
    </>
  );
  // The const assertion keeps "space-between" a literal type instead of widening it to string.
  const bar = { flex: 1, bgColor, ph, pv, justifyContent: "space-between" } as const;
  // Only a bar with a handler gets the button role, so a plain message isn't announced as
  // something to press.
  return onPress ? (
    <HStack.Pressable accessibilityRole="button" {...bar} onPress={onPress}>
      {content}
    </HStack.Pressable>
  ) : (
    <HStack {...bar}>{content}</HStack>
  );
}
