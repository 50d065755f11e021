/*
 * Builds the analytics payload for a change of sort order, from the chosen option and the list it
 * was offered in.
 */
import type { SortOption } from "@/components/common/popups/SortView";

/** The name that this list bears among the home's genres. */
export const TAVIO_ORIGINAL_FILTER_NAME = "추천";

type Choice = { option: SortOption; options: SortOption[] };

/**
 * Options are matched by value, not by reference. The index counts from zero, and is -1 for an
 * option outside the list.
 */
export const buildTavioOriginalSortClickEventProperties = ({ option, options }: Choice) => ({
  feature_name: "character",
  filter_index: options.findIndex(({ value }) => value === option.value),
  filter_name: TAVIO_ORIGINAL_FILTER_NAME,
  order: option.value,
  service_detail: "home",
  set_type: "tavio_original",
});
