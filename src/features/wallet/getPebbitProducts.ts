/*
 * Reads products and offers in one request; callers must allow for either being absent.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import type { ProductDTO, PromotionDTO } from "./records";

export type PebbitProducts = { products?: ProductDTO[]; promotions?: PromotionDTO[] };

export const getPebbitProducts = () => ApiInstance.TavioCash.get<PebbitProducts>("/cash/products");
