/*
 * Draws a thin line between rows, inset by 20 on both sides.
 */
import { VStack } from "@/components/common/design/stacks/VStack";

export const ItemSeparatorComponent = () => <VStack height={1} mh={20} bgColor="border" />;
