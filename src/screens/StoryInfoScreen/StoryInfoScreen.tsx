import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { StoryInfo } from "./components/StoryInfo";

/** A story's page. Another story on the same route begins with nothing of the one before. */
export default function StoryInfoScreen() {
  const { params } = useRootRoute<"StoryInfoScreen">();
  return (
    <NetworkErrorBoundary key={params.characterId}>
      <StoryInfo {...params} />
    </NetworkErrorBoundary>
  );
}
