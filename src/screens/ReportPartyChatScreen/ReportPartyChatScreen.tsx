import { useRootRoute } from "@/services/navigation/useRootRoute";
import { ReportPartyChat } from "./components/ReportPartyChat";

export default function ReportPartyChatScreen() {
  const { params } = useRootRoute<"ReportPartyChatScreen">();
  return <ReportPartyChat {...params} />;
}
