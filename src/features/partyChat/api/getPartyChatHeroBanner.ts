/*
 * Asks `Tavio` for banners, narrowed by the fixed query `home=partyChat`; `banners` may be absent.
 */
import type { HeroBanner } from "@/features/home/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getPartyChatHeroBanner = () =>
  ApiInstance.Tavio.get<{ banners?: HeroBanner[] }>("/banners", { params: { home: "partyChat" } });
