/*
 * Adapts a genre to a checkbox-style picture card and reports presses with the genre and its list
 * position.
 */
import { PictureCard } from "@/components/onboarding/PictureCard";
import type { Genre } from "@/features/content/records";

type Props = {
  item: Genre;
  index: number;
  isSelected: boolean;
  width: number;
  height: number;
  onPressItem: (item: Genre, index: number) => void;
};

/**
 * What is not destructured here, namely isSelected, width and height, goes to PictureCard as is.
 */
export const OnboardingTagItem = ({ item, index, onPressItem, ...card }: Props) => (
  <PictureCard
    {...card}
    role="checkbox"
    markSize="large"
    label={item.name}
    imageUrl={item.imageUrl}
    onPress={() => onPressItem(item, index)}
  />
);
