import { useEffect } from "react";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { Analytics } from "@/services/analytics/Analytics";
import { AnnouncementList } from "./components/AnnouncementList";

/** The service's notices. */
export default function AnnouncementListScreen() {
  useEffect(() => {
    Analytics.logEvent("view_character_notice_page", {
      feature_name: "character",
      service_detail: "my_page",
    });
  }, []);
  return (
    <ScreenLayout bottomInset={false}>
      <TopNavigation back title="공지사항" />
      <AnnouncementList />
    </ScreenLayout>
  );
}
