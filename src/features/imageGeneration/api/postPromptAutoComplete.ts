import { ApiInstance } from "@/services/http/ApiInstance";

/** Without a prompt it makes one up. */
export const postPromptAutoComplete = ({ prompt }: { prompt?: string }) =>
  ApiInstance.TavioGen.post<{ prompt: string }>("/image-generations/prompt/optimize", { prompt });
