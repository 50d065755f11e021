/*
 * Lists a card's traits as sheet entries, or a centred notice if the card has none. SheetPage gets
 * the query and holds back the children until there is data, so the notice can't flash up during
 * loading although the list is empty then.
 */
import { ARPGBadge } from "@/components/arpg/ARPGBadge";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { getARPGPictureUrl } from "@/features/arpg/pictures";
import { useGetARPGCharacterCardTrait } from "@/features/arpg/queries";
import type { ARPGCardParams, ARPGTrait } from "@/features/arpg/records/game";
import { ARPGResourceBadge } from "./ARPGResourceBadge";
import { SheetEntry } from "./SheetEntry";
import { SheetPage } from "./SheetPage";

/** Blessings reduce the stats, penalties increase them. */
const KINDS = {
  penalty: { picture: "penalty", sign: "+", color: "red", label: "패널티" },
  blessing: { picture: "blessing", sign: "-", color: "blue", label: "축복" },
} as const;

function Trait({ name, type, point, description }: ARPGTrait) {
  // Anything but "penalty" is drawn as a blessing. With 3 points, a penalty gets the badge "+3"
  // and a red label, and any other type gets "-3" and a blue one.
  const { picture, sign, color, label } = KINDS[type === "penalty" ? "penalty" : "blessing"];
  return (
    <SheetEntry
      icon={<Image uri={getARPGPictureUrl(`/tavio/arpg/trait/${picture}.webp`)} width={36} height={36} />}
      name={name}
      badge={<ARPGBadge label={`${sign}${point}`} />}
      description={description}
      kind={<ARPGResourceBadge type={color} label={label} />}
    />
  );
}

export function ARPGCharacterTraitList(card: ARPGCardParams) {
  const query = useGetARPGCharacterCardTrait(card);
  // The fallback keeps the code below working before the data arrives. The name serves as the
  // React key, so names must differ within a card.
  const traits = query.data?.traits ?? [];
  return (
    <SheetPage query={query}>
      {traits.map((trait) => (
        <Trait key={trait.name} {...trait} />
      ))}
      {traits.length === 0 && (
        <VStack flexGrow={1} alignItems="center" justifyContent="center">
          <Typo weight="medium" fontColor="lineGray2" textAlign="center">
            {"어떠한 축복도, 저주도 받지 않은 채\n세상에 내려왔습니다."}
          </Typo>
        </VStack>
      )}
    </SheetPage>
  );
}
