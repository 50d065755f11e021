/*
 * Fetches the home's event modals as a plain array.
 */
import type { HomeEventModal } from "@/features/home/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getModals = () => ApiInstance.Tavio.get<HomeEventModal[]>("/modals");
