import { runInThisContext } from 'node:vm';

interface Init {
  method: string;
  headers: [string, string][];
}

const send = runInThisContext('fetch') as typeof fetch;

/** What the phone's system does below `fetch`, done by Node. */
class NativeResponse {
  answer?: Response;
  get status() {
    return this.answer?.status ?? -1;
  }
  get _rawHeaders() {
    return [...(this.answer?.headers ?? [])];
  }
  text() {
    return this.answer?.text();
  }
  arrayBuffer() {
    return this.answer?.arrayBuffer();
  }
  addListener() {}
  removeAllListeners() {}
}

class NativeRequest {
  constructor(private response: NativeResponse) {}
  async start(url: string, { method, headers }: Init, body: Uint8Array | null) {
    this.response.answer = await send(url, { method, headers, body: body && Buffer.from(body) });
  }
  cancel() {}
}

/** Puts the `fetch` and the forms in place that the app has on phones, with all they do to a request. */
export function installPhoneNetwork() {
  jest.doMock('expo/src/winter/fetch/ExpoFetchModule', () => ({ ExpoFetchModule: { NativeRequest, NativeResponse } }));
  const { fetch } = jest.requireActual('expo/src/winter/fetch/fetch');
  const { installFormDataPatch } = jest.requireActual('expo/src/winter/FormData');
  const { default: PhoneFormData } = jest.requireActual('react-native/Libraries/Network/FormData');
  for (const [name, value] of Object.entries({ fetch, FormData: installFormDataPatch(PhoneFormData) })) {
    Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });
  }
}
