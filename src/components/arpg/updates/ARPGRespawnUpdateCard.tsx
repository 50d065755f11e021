/*
 * Renders a fixed yellow card telling the player that the character was revived by the power of a
 * constellation; it takes no props and keeps no state.
 */
import { DeathResistanceTopDecoration } from "@/components/arpg/death/DeathResistanceTopDecoration";
import { ARPGGradientCard } from "@/components/arpg/frames/ARPGGradientCard";
import { getGradients } from "@/components/arpg/frames/getGradients";
import { Typo } from "@/components/common/design/Typo";

export const ARPGRespawnUpdateCard = () => (
  <ARPGGradientCard
    color="YELLOW"
    {...getGradients("YELLOW")}
    TopDecorationSvg={<DeathResistanceTopDecoration />}
    title="부활 성공!"
    BottomElement={<Typo weight="medium">캐릭터가 성좌의 힘으로 부활했습니다.</Typo>}
  />
);
