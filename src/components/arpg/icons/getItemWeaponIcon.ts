/*
 * Picks the weapon icon component by the grade's tier.
 */
import { getGradeTier } from "@/features/arpg/rules";
import { ARPGIconMap } from "./ARPGIconMap";

export const getItemWeaponIcon = (grade: number) => ARPGIconMap.WEAPON[getGradeTier(grade)];
