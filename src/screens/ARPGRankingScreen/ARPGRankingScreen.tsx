import { useRootRoute } from "@/services/navigation/useRootRoute";
import { ARPGRanking } from "./components/ARPGRanking";

export default function ARPGRankingScreen() {
  const { params, name } = useRootRoute<"ARPGRankingScreen">();
  return <ARPGRanking {...params} screenName={name} />;
}
