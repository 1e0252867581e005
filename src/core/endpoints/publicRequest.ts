import { apiClient } from '../api/apiClient';

/** Requests that carry no token: nobody is signed in yet, or anyone may read the answer. */
export const getPublic = <T>(path: string) => apiClient.get<T>(path, true);

export const postPublic = <T>(path: string, body: object) => apiClient.post<T>(path, body, true);
