import { hostModule } from './hostModule';

/** What the host app tells about this installation; any member may be missing. */
export interface ClientMetadata {
  installationId?: string;
  flavour?: string;
  versionName?: string;
  versionCode?: number;
  applicationId?: string;
  storeChannel?: string;
  androidDistribution?: string;
}

export const clientMetadata = (): ClientMetadata =>
  hostModule<ClientMetadata>('ClientSecurityMetadata') ?? {};
