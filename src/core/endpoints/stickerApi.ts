import { apiClient } from '../api/apiClient';
import type { StickerWall } from '../records/progress';
import { queryString } from './queryString';

const STICKERS = '/api/me/stickers';

export const stickerApi = {
  getWall: (timeZone?: string) => apiClient.get<StickerWall>(STICKERS + queryString({ tz: timeZone })),
  /** The empty text takes the sticker off. */
  pin: (series: string) => apiClient.put<unknown>(`${STICKERS}/pin`, { series }),
  markSeen: (series: string[] = []) => apiClient.post<unknown>(`${STICKERS}/seen`, { series }),
  report: (series: string, eventKey: string, timeZone?: string) =>
    apiClient.post<{ accepted: boolean }>(`${STICKERS}/events`, { series, eventKey, timeZone }),
};
