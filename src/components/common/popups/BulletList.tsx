/*
 * Shows an optional title above a list of bulleted texts, with separate text styles for the title
 * and the bullets.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";

type Props = {
  title?: string;
  titleSize?: TypoProps["size"];
  titleLeading?: TypoProps["leading"];
  titleWeight?: TypoProps["weight"];
  titleColor?: TypoProps["fontColor"];
  bullets: string[];
  bulletSize?: TypoProps["size"];
  bulletLeading?: TypoProps["leading"];
  bulletWeight?: TypoProps["weight"];
  bulletColor?: TypoProps["fontColor"];
  /**
   * Space under the title; it isn't applied between the bullets.
   */
  gap?: number;
};

export function BulletList({
  title,
  titleSize = "base",
  titleLeading = "paragraph",
  titleWeight = "medium",
  titleColor = "primary",
  bullets,
  bulletSize = "base",
  bulletLeading = "paragraph",
  bulletWeight = "medium",
  bulletColor = "lineGray1",
  gap = 8,
}: Props) {
  // Shared by the dot and its text, so that both have the same line height and stay level.
  const bullet = { size: bulletSize, leading: bulletLeading, weight: bulletWeight, fontColor: bulletColor };
  // The dot has a column 10 wide and the text takes the rest, so wrapped lines start under the
  // text rather than under the dot. The index in the key keeps equal texts apart.
  return (
    <VStack>
      {title ? (
        <VStack mb={gap}>
          <Typo size={titleSize} leading={titleLeading} weight={titleWeight} fontColor={titleColor}>
            {title}
          </Typo>
        </VStack>
      ) : null}
      {bullets.map((text, index) => (
        <HStack key={`${title}-bullet-list-${index}`} alignItems="flex-start" flexWrap="wrap">
          <VStack width={10}>
            <Typo {...bullet}>{"• "}</Typo>
          </VStack>
          <VStack flex={1}>
            <Typo {...bullet}>{text}</Typo>
          </VStack>
        </HStack>
      ))}
    </VStack>
  );
}
