import { useRootRoute } from "@/services/navigation/useRootRoute";
import { ReportCharacterChat } from "./components/ReportCharacterChat";

export default function ReportCharacterChatScreen() {
  const { name, params } = useRootRoute<"ReportCharacterChatScreen">();
  return <ReportCharacterChat character={params.character} screenName={name} />;
}
