/*
 * A small outlined chip that passes its press on to the caller.
 */
import Asterisk from "lucide-react-native/icons/asterisk";
import { Chip } from "@/components/common/design/Chip";

export const SituationalPromptButton = ({ onPress }: { onPress: () => void }) => (
  <Chip size="small" variant="outline" leftIcon={Asterisk} label="상황추가" onPress={onPress} />
);
