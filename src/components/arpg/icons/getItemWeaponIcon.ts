import { getGradeTier } from "@/features/arpg/getGradeTier";
import { ARPGIconMap } from "./ARPGIconMap";

export const getItemWeaponIcon = (grade: number) => ARPGIconMap.WEAPON[getGradeTier(grade)];
