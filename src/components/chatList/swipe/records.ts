import type { IconComponent } from "@/components/common/design/icon/IconComponent";
import type { ColorToken } from "@/components/common/design/tokens/colors";

export type SwipeAction = {
  id: string;
  label: string;
  icon: IconComponent;
  /** The button's background. */
  color: ColorToken;
  disabled?: boolean;
  onPress: () => void;
};
