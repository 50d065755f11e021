import { useRootRoute } from "@/services/navigation/useRootRoute";
import { ReportEpisodeChat } from "./components/ReportEpisodeChat";

export default function ReportEpisodeChatScreen() {
  const { name, params } = useRootRoute<"ReportEpisodeChatScreen">();
  return <ReportEpisodeChat character={params.character} screenName={name} />;
}
