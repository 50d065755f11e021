import { HStack } from "@/components/common/design/stacks/HStack";
import { Image } from "@/components/common/images/Image";
import { RepresentativeBadgeTitle, type RepresentativeBadgeTitleProps } from "./RepresentativeBadgeTitle";

/** The badge that somebody wears beside their name. */
export const RepresentativeBadge = ({
  image,
  ...title
}: RepresentativeBadgeTitleProps & { image: string }) => (
  <HStack alignItems="center" gap={4}>
    <RepresentativeBadgeTitle {...title} />
    <Image uri={image} width={16} height={16} />
  </HStack>
);
