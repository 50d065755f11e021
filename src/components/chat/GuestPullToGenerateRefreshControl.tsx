import type { SharedValue } from "react-native-reanimated";
import { PullIndicator } from "@/components/common/chatList/PullIndicator";
import { useColors } from "@/components/common/design/hooks/useColors";

type Props = { offset: SharedValue<number>; height: number; mainColor?: string };

/** The ring that fills while a guest pulls a chat's preview up. */
export function GuestPullToGenerateRefreshControl({ mainColor, ...props }: Props) {
  const { colors } = useColors();
  return <PullIndicator {...props} color={mainColor ?? colors.lineGray3} />;
}
