import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { MySubscribedStorySeries } from "./components/MySubscribedStorySeries";

/** The series that the reader follows. */
export default function MySubscribedStorySeriesScreen() {
  return (
    <NetworkErrorBoundary>
      <ScreenLayout>
        <MySubscribedStorySeries />
      </ScreenLayout>
    </NetworkErrorBoundary>
  );
}
