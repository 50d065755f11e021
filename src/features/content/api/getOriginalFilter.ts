import type { OriginalSortFilter } from "@/features/home/records";
import { ApiInstance } from "@/services/http/ApiInstance";

/** The orders that the list of originals offers. */
export const getOriginalFilter = () =>
  ApiInstance.Tavio.get<{ filters: OriginalSortFilter[] }>("/stories/original/filter");
