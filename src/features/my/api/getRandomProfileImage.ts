/*
 * Asks the server for a profile image and returns its answer.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export const getRandomProfileImage = () =>
  ApiInstance.Tavio.get<{ image: string }>("/profiles/profile-image");
