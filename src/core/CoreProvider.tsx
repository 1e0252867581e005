import { type ReactNode, useState } from 'react';
import { setApiBaseUrl, setApiClient } from './api/apiClient';
import { API_BASE_URL } from './api/apiConfig';
import { mobileApiClient } from './api/mobileApiClient';
import { mobileUserCache, setUserCache } from './userCache';

function install(): void {
  mobileUserCache.migrateOldCache();
  setApiClient(mobileApiClient);
  setUserCache(mobileUserCache);
  setApiBaseUrl(API_BASE_URL);
}

/** Puts the real client behind the endpoints, before anything inside draws for the first time. */
export function CoreProvider({ children }: { children: ReactNode }) {
  useState(install);
  return children;
}
