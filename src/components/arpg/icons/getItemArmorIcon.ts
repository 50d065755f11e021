/*
 * Picks the armour icon component by the grade's tier.
 */
import { getGradeTier } from "@/features/arpg/rules";
import { ARPGIconMap } from "./ARPGIconMap";

export const getItemArmorIcon = (grade: number) => ARPGIconMap.ARMOR[getGradeTier(grade)];
