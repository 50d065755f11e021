/*
 * Shows one announcement, chosen by the id in the route params, with its title, Markdown body and
 * an optional button. Loading, failure and content are checked separately, so a failure message
 * can stand above content that is already there. Links in the body and the button both go through
 * openUrl.
 */
import { useEffect } from "react";
import { ScrollView } from "react-native";
import { AnnouncementSkeleton } from "@/components/announcements/AnnouncementSkeleton";
import { AnnouncementTitle } from "@/components/announcements/AnnouncementTitle";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import Markdown from "@/components/common/markdown/Markdown";
import { useGetAnnouncement } from "@/features/announcements/announcements";
import { Analytics } from "@/services/analytics/Analytics";
import { useOpenUrl } from "@/services/navigation/useOpenUrl";
import { useRootRoute } from "@/services/navigation/useRootRoute";

export default function AnnouncementScreen() {
  const { id } = useRootRoute<"AnnouncementScreen">().params;
  const openUrl = useOpenUrl();
  const { announcement, isLoading, hasFailed, retry } = useGetAnnouncement(id);
  useEffect(() => {
    // The first run may come before the data, and there is no title to log yet. The effect runs
    // again when the announcement arrives, and also if the hook later returns a new object.
    if (!announcement) return;
    Analytics.logEvent("view_character_notice_detail", {
      feature_name: "character",
      service_detail: "my_page",
      title: announcement.title,
    });
  }, [announcement]);
  // Uses just the first app button. A gap anywhere on the path falls back to an empty object, and
  // the button is drawn only when both title and targetUrl are present.
  const { title, targetUrl } = announcement?.buttons?.app?.[0] ?? {};

  return (
    <ScreenLayout>
      <TopNavigation back title="공지사항" />
      {isLoading ? <AnnouncementSkeleton rows={1} /> : null}
      {hasFailed ? <ListFailure title="공지사항을 불러오지 못했어요" onRetry={retry} /> : null}
      {announcement ? (
        <ScrollView showsVerticalScrollIndicator={false}>
          <AnnouncementTitle item={announcement} />
          <VStack ph={20} pv={24} gap={24}>
            <Markdown contents={announcement.content?.app ?? ""} onLink={(url) => void openUrl({ url })} />
            {title && targetUrl ? (
              <Button
                size="default"
                variant="secondary"
                label={title}
                onPress={() => void openUrl({ url: targetUrl })}
              />
            ) : null}
          </VStack>
        </ScrollView>
      ) : null}
    </ScreenLayout>
  );
}
