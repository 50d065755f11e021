import { GenreHome } from "@/components/home/GenreHome";
import { CharacterHomePage } from "./CharacterHomePage";

export default function CharacterHome({ genreName }: { genreName?: string }) {
  return (
    <GenreHome
      home="character"
      genreName={genreName}
      viewEvent="view_single_character_home"
      Page={CharacterHomePage}
    />
  );
}
