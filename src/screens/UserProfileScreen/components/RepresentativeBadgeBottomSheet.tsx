/*
 * Lays out the details of one representative badge for a bottom sheet: image, title with rank,
 * description and date. It draws purely from the record it is given and fetches nothing.
 */
import dayjs from "dayjs";
import { Badge } from "@/components/common/design/Badge";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { RepresentativeBadgeRank, RepresentativeBadgeTitle } from "@/components/profile/RepresentativeBadge";
import type { RepresentativeBadge } from "@/features/userProfile/records";

/** Tells what somebody's badge was given for. */
export function RepresentativeBadgeBottomSheet({
  representativeBadge: { url, title, titleColors, rank, description, receivedAt },
}: {
  representativeBadge: RepresentativeBadge;
}) {
  // Title and rank take the same titleColors, so they match in the row. The date is the one
  // optional line: a falsy receivedAt yields null and leaves no gap behind. A present value is
  // shown as year, month and day in local time, without the hour.
  return (
    <VStack alignItems="center" gap={12} ph={20} pt={8} pb={32}>
      <Image uri={url} width={80} height={80} />
      <Badge type="secondary" label="대표" />
      <HStack alignItems="center" gap={4}>
        <RepresentativeBadgeTitle
          title={title}
          colors={titleColors}
          rank={rank}
          size="lg"
          leading="paragraph"
          weight="bold"
        />
        <RepresentativeBadgeRank rank={rank} colors={titleColors} />
      </HStack>
      <Typo leading="paragraph" textAlign="center" fontColor="lineGray1">
        {description}
      </Typo>
      {receivedAt ? (
        <Typo size="sm" fontColor="lineGray2">
          {dayjs(receivedAt).format("YYYY.MM.DD")}
        </Typo>
      ) : null}
    </VStack>
  );
}
