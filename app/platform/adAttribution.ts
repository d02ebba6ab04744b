import { requireOptionalNativeModule } from 'expo';

interface AdAttributionModule {
  token(): Promise<string>;
}

/** The ad-services token of iOS; the empty text where the system has none. */
export async function adAttributionToken(): Promise<string> {
  return (await requireOptionalNativeModule<AdAttributionModule>('AdAttribution')?.token()) ?? '';
}
