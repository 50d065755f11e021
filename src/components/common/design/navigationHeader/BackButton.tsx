/*
 * Wraps the icon button with a fixed icon, size and label, leaving only the press to the caller.
 */
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import { IconButton } from "@/components/common/design/IconButton";

export const BackButton = ({ onPress }: { onPress?: () => void }) => (
  <IconButton
    icon={ChevronLeft}
    variant="plain"
    size="large"
    accessibilityLabel="뒤로 가기"
    onPress={onPress}
  />
);
