import { useIsSteady } from "@/components/common/hooks/useIsSteady";
import { Button, type ButtonProps } from "./Button";

/** For what pays, deletes or sends: a press counts only when the button is steady. */
export const SteadyButton = (props: ButtonProps) => <Button {...props} isEarly={!useIsSteady()} />;
