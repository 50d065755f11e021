import { Button, type ButtonProps } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";

/** The one thing to do on a shortcut's screen, at its bottom. */
export const ShortcutCta = (button: Pick<ButtonProps, "label" | "disabled" | "loading" | "onPress">) => (
  <VStack bgColor="card" borderTopWidth={1} borderTopColor="border" ph={20} pv={12}>
    <Button {...button} fullWidth />
  </VStack>
);
