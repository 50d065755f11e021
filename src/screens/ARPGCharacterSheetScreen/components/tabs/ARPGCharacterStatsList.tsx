/*
 * Lays out a card's stats as a two-column grid of tiles with icon, name and points. The query
 * itself goes to SheetPage, which chooses between failure, loading and content, so the map here
 * only has to tolerate missing data. In "create" mode a reroll button follows the tiles as one
 * more grid item of the same width. The button settles the payment question first; only then does
 * the callback here log the event and send the mutation.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { usePatchARPGStatsRedistribute } from "@/features/arpg/mutations";
import { ARPGStatsIconMap } from "@/features/arpg/pictures";
import { useGetARPGCharacterCardStats } from "@/features/arpg/queries";
import type { ARPGCardParams } from "@/features/arpg/records/game";
import { Analytics } from "@/services/analytics/Analytics";
import { RandomReDistributeButton } from "./RandomReDistributeButton";
import { SheetPage } from "./SheetPage";

type Props = ARPGCardParams & { mode: "create" | "view"; redistributeStatsCount?: number };

/** Horizontal margins and the gap between two tiles. */
const MARGINS = 52;

export function ARPGCharacterStatsList({ cardId, gameId, mode, redistributeStatsCount }: Props) {
  const query = useGetARPGCharacterCardStats({ cardId, gameId });
  // The pending flag goes down to the button, which blocks further presses until the mutation has
  // settled.
  const { mutate: redistribute, isPending } = usePatchARPGStatsRedistribute();
  // SheetPage pads 20 at each side and leaves 12 between items, which makes the 52: a frame 375
  // wide gives tiles of (375 - 52) / 2 = 161.5. If those paddings grow and MARGINS doesn't, two
  // tiles no longer fit in one row.
  const width = (useWindowFrame().width - MARGINS) / 2;
  return (
    <SheetPage query={query} isGrid>
      {query.data?.stats.map(({ name, point }) => (
        <HStack
          key={name}
          width={width}
          alignItems="center"
          gap={12}
          p={16}
          borderRadius={12}
          borderColor="border"
          bgColor="popover"
        >
          <Image uri={ARPGStatsIconMap[name as keyof typeof ARPGStatsIconMap]} width={36} height={36} />
          <VStack gap={4}>
            <Typo size="sm" leading="none" weight="medium">
              {name}
            </Typo>
            <Typo leading="none" weight="semibold">
              {point}
            </Typo>
          </VStack>
        </HStack>
      ))}
      {mode === "create" && (
        <RandomReDistributeButton
          redistributeStatsCount={redistributeStatsCount}
          itemWidth={width}
          isPending={isPending}
          onPressRedistributeStats={() => {
            Analytics.logEvent("click_ap_reroll_btn", { feature_name: "", service_detail: "ARPG" });
            redistribute({ characterCardId: cardId, gameId });
          }}
        />
      )}
    </SheetPage>
  );
}
