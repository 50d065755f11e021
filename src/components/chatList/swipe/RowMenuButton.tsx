import type { Point } from "@/components/common/layers/anchor/records";

export type RowMenuButtonProps = {
  label: string;
  onOpen: (point: Point) => void;
  onShownChange: (isShown: boolean) => void;
};

/** Phones offer a row's actions by a long press, and to screen readers as actions of the row. */
export const RowMenuButton = (_props: RowMenuButtonProps) => null;
