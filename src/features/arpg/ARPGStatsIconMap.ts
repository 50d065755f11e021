import { getARPGPictureUrl } from "./getARPGPictureUrl";

/** Icons by the stat's label. */
export const ARPGStatsIconMap: { [statName: string]: string | undefined } = {
  매력: getARPGPictureUrl("/tavio/arpg/stat/attractiveness.webp"),
  민첩: getARPGPictureUrl("/tavio/arpg/stat/agility.webp"),
  의지: getARPGPictureUrl("/tavio/arpg/stat/will.webp"),
  지능: getARPGPictureUrl("/tavio/arpg/stat/knowledge.webp"),
  체력: getARPGPictureUrl("/tavio/arpg/stat/health.webp"),
  행운: getARPGPictureUrl("/tavio/arpg/stat/luck.webp"),
  힘: getARPGPictureUrl("/tavio/arpg/stat/strength.webp"),
};
