import { getGradeTier } from "@/features/arpg/getGradeTier";
import { ARPGIconMap } from "./ARPGIconMap";

export const getItemArmorIcon = (grade: number) => ARPGIconMap.ARMOR[getGradeTier(grade)];
