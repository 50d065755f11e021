import { GenreHome } from "./GenreHome";
import { StoryHomePage } from "./StoryHomePage";

export const StoryHome = ({ genreName }: { genreName?: string }) => (
  <GenreHome home="story" genreName={genreName} viewEvent="view_character_home" Page={StoryHomePage} />
);
