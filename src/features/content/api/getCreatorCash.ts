import { ApiInstance } from "@/services/http/ApiInstance";

/** A certified creator's earnings; large amounts come as text. */
export const getCreatorCash = () => ApiInstance.Tavio.get<{ balance: number | string }>("/creators/cash");
