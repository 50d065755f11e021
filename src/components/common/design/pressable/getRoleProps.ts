import type { PressableProps } from "react-native";

export type RoleProps = Pick<PressableProps, "role" | "accessibilityRole"> & {
  "aria-pressed"?: boolean | "mixed";
};

/** React Native has no "pressed" state for buttons, only "selected". */
export const getRoleProps = ({ "aria-pressed": isPressed }: RoleProps): object =>
  isPressed === undefined ? {} : { "aria-selected": isPressed };
