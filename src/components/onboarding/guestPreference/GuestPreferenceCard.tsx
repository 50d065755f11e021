import { PictureCard } from "@/components/onboarding/PictureCard";
import type { TargetPreference } from "@/features/home/useUserTargetPreferenceStore";
import { TARGET_LABELS } from "@/features/onboarding/OnboardingAnalytics";

type Props = {
  target: TargetPreference;
  imageUrl: string;
  isSelected: boolean;
  width: number;
  height: number;
  onPress: (target: TargetPreference) => void;
};

export const GuestPreferenceCard = ({ target, onPress, ...card }: Props) => (
  <PictureCard
    {...card}
    role="radio"
    markSize="small"
    label={TARGET_LABELS[target]}
    onPress={() => onPress(target)}
  />
);
