import type { ColorToken } from "@/components/common/design/tokens/colors";
import { View } from "@/components/common/design/View";

type Props = { color?: ColorToken; height?: number; mt?: number; mb?: number };

/** A bar across the screen between two parts of it. */
export const Divider = ({ color = "border", height = 1, mt, mb }: Props) => (
  <View width="100%" height={height} bg={color} mt={mt} mb={mb} />
);
