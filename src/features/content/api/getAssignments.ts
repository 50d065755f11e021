import { ApiInstance } from "@/services/http/ApiInstance";

export type Assignment = { _id: string; title: string; status: string };

export const getAssignments = (params: { limit: number; page: number; status: string }) =>
  ApiInstance.Tavio.get<{ assignments: Assignment[] }>("/assignments", { params });
