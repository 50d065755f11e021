import type { ReactElement } from "react";
import type { PressableProps, StyleProp, TextStyle, ViewStyle } from "react-native";
import type { WithTimingConfig } from "react-native-reanimated";

export type ActionRecord = {
  text: string;
  color?: string;
  onPress?: (text: string) => void;
  style?: StyleProp<TextStyle>;
};

/** An element is drawn as it is: it handles its own tap and hides the sheet itself. */
export type Action = ReactElement | ActionRecord;

export type ActionSheetUIProps = {
  title?: string;
  description?: string;
  /** From top to bottom. */
  actions: Action[];
  /** The choice in the group of its own. */
  cancelAction?: Action;
  itemHeight?: number;
  headerHeight?: number;
  gap?: number;
  bottomInset?: number;
  hideOnPressOverlay?: boolean;
  animationConfig?: WithTimingConfig;
  /** Go to every row's touch area. */
  touchableOpacityProps?: Partial<PressableProps>;
  styles?: {
    container?: StyleProp<ViewStyle>;
    actionGroup?: StyleProp<ViewStyle>;
    cancelAction?: StyleProp<ViewStyle>;
    action?: StyleProp<ViewStyle>;
    title?: StyleProp<TextStyle>;
    description?: StyleProp<TextStyle>;
    divider?: StyleProp<ViewStyle>;
  };
};
