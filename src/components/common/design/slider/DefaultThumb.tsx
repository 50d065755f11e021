/*
 * Draws a bordered circle; the radius of 9 is half the side of 18.
 */
import { VStack } from "@/components/common/design/stacks/VStack";

export const DefaultThumb = () => (
  <VStack
    width={18}
    height={18}
    borderRadius={9}
    borderWidth={0.75}
    borderColor="border"
    bgColor="whiteAllMode"
  />
);
