import { useEffect } from "react";
import { CurationLayout } from "@/components/home/CurationLayout";
import { Analytics } from "@/services/analytics/Analytics";
import { TavioOriginalStoryList } from "./components/TavioOriginalStoryList";
import { useOriginalFilter } from "./useOriginalFilter";

const TITLE = "압도적인 재미! 타비오 오리지널";

/** All stories of the originals programme. */
export default function TavioOriginalDetailScreen() {
  const { sortTypes, defaultSort, isLoading } = useOriginalFilter();
  useEffect(() => {
    Analytics.logEvent("view_tavio_original_list_page", {
      feature_name: "tavio_original",
      is_for_funnel: false,
      service_detail: "tavio_original",
    });
  }, []);
  return (
    <CurationLayout title={TITLE}>
      <TavioOriginalStoryList
        // Other orders begin with their own first one.
        key={`${defaultSort}:${sortTypes.map(({ value }) => value).join("|")}`}
        title={TITLE}
        sortTypes={sortTypes}
        defaultSort={defaultSort}
        isFilterLoading={isLoading}
      />
    </CurationLayout>
  );
}
