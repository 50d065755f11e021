/*
 * Renders one menu row from a label and an optional icon, giving both the same colour token. Props
 * it doesn't use itself are forwarded to the underlying row.
 */
import { ContextMenu } from "@/components/common/design/ContextMenu";
import type { IconComponent } from "@/components/common/design/icon/IconComponent";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";

/**
 * `disabled`, `closeOnPress` and `onPress` go straight to ContextMenu.Row; when one is left out,
 * the row's own default applies.
 */
type Props = {
  label: string;
  icon?: IconComponent;
  /** For the icon and the text. */
  color?: ColorToken;
  disabled?: boolean;
  closeOnPress?: boolean;
  onPress?: () => void;
};

export const MenuRow = ({ label, icon, color = "foreground", ...row }: Props) => (
  <ContextMenu.Row {...row}>
    {icon && <ThemedIcon icon={icon} size={16} color={color} />}
    <Typo size="sm" fontColor={color}>
      {label}
    </Typo>
  </ContextMenu.Row>
);
