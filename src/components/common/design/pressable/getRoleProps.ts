import type { PressableProps } from "react-native";

export type RoleProps = Pick<PressableProps, "role" | "accessibilityRole"> & {
  "aria-pressed"?: boolean | "mixed";
};

/** Phones press what has the focus by themselves, but know no pressed buttons, only selected ones. */
export const getRoleProps = ({ "aria-pressed": isPressed }: RoleProps): object =>
  isPressed === undefined ? {} : { "aria-selected": isPressed };
