import Asterisk from "lucide-react-native/icons/asterisk";
import { Chip } from "@/components/common/design/Chip";

const LABEL = "상황추가";

type Props = { onPress: () => void; isIconOnly?: boolean };

export const SituationalPromptButton = ({ onPress, isIconOnly = false }: Props) => (
  <Chip
    size="small"
    variant="outline"
    leftIcon={Asterisk}
    label={isIconOnly ? undefined : LABEL}
    accessibilityLabel={LABEL}
    onPress={onPress}
  />
);
