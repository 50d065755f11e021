import { Button, type ButtonProps } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";

/** What a screen is there to do, at its lower edge. */
export const BottomButton = (props: Omit<ButtonProps, "fullWidth">) => (
  <VStack ph={20} pv={12}>
    <Button fullWidth {...props} />
  </VStack>
);
