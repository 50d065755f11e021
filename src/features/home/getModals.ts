import { ApiInstance } from "@/services/http/ApiInstance";
import type { HomeEventModal } from "./records";

export const getModals = () => ApiInstance.Tavio.get<HomeEventModal[]>("/modals");
