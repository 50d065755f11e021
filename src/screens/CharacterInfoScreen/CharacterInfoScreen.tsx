import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { CharacterInfo } from "./components/CharacterInfo";

/** A character's page. Another character on the same route begins with nothing of the one before. */
export default function CharacterInfoScreen() {
  const { name, params } = useRootRoute<"CharacterInfoScreen">();
  return (
    <NetworkErrorBoundary key={params.characterId}>
      <CharacterInfo {...params} screenName={name} />
    </NetworkErrorBoundary>
  );
}
