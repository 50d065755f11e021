/*
 * Draws a chip that shows its label only while active; the accessibility label names it in both
 * states, and aria-pressed tells them apart.
 */
import Lightbulb from "lucide-react-native/icons/lightbulb";
import { Chip } from "@/components/common/design/Chip";

const LABEL = "추천답변";

type Props = { isActive: boolean; onPress: () => void };

export const RecommendationToggleButton = ({ isActive, onPress }: Props) => (
  <Chip
    size="small"
    variant="outline"
    leftIcon={Lightbulb}
    label={isActive ? LABEL : undefined}
    accessibilityLabel={LABEL}
    aria-pressed={isActive}
    onPress={onPress}
  />
);
