import { useIsSteady } from "@/components/common/hooks/useIsSteady";
import { Button, type ButtonProps } from "./Button";

type Props = ButtonProps & {
  /** Only its reader's own typing turns it on: then it takes a press at once. */
  isForTyped?: boolean;
};

/** For what pays, deletes or sends: a press counts only when the button is steady. One that was off isn't yet. */
export function SteadyButton({ isForTyped = false, ...props }: Props) {
  const isOff = !isForTyped && props.disabled === true;
  const isSteady = useIsSteady(`${isOff} ${props.loading === true}`);
  return <Button {...props} isEarly={!isSteady} />;
}
