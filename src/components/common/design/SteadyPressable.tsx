import { useRef } from "react";
import { Platform, type View } from "react-native";
import { useIsSteady } from "@/components/common/hooks/useIsSteady";
import { useAriaDisabled } from "./button/useAriaDisabled";
import { Pressable, type PressableProps } from "./Pressable";

type Props = Omit<PressableProps, "ref"> & {
  /** What a press does or costs, where that may change. */
  meaning?: string;
  /** What it says now, its reader has just brought about: no press was meant for anything else. */
  isMeant?: boolean;
};

/**
 * For what pays, deletes or sends: keys may come to it at once, but a press counts only when it is steady. One that
 * was off until now isn't yet.
 */
export function SteadyPressable({ meaning, isMeant = false, disabled, onPress, ...props }: Props) {
  const isSteady = useIsSteady(`${meaning} ${disabled === true}`) || isMeant;
  const surface = useRef<View>(null);
  const isOff = disabled === true || (Platform.OS !== "web" && !isSteady);
  useAriaDisabled(surface, isOff || !isSteady, isOff);
  return (
    <Pressable
      {...props}
      ref={surface}
      disabled={isOff}
      onPress={(event) => {
        if (isSteady) onPress?.(event);
      }}
    />
  );
}
