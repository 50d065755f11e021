/**
 * One menu row; `id` also names the action for screen readers.
 */
export type ContextMenuAction = {
  id: string;
  label: string;
  onPress: () => void;
  destructive?: boolean;
  disabled?: boolean;
};
