/** The strip with the story's status parameters. */
export function EpisodeChatParametersIfExist() {
  return null;
}
