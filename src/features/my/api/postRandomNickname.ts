import { ApiInstance } from "@/services/http/ApiInstance";

/** A public name that the server makes from the one given. */
export const postRandomNickname = (body: { name: string }) =>
  ApiInstance.Tavio.post<{ nickname: string }>("/profiles/v2/random-nickname", body);
