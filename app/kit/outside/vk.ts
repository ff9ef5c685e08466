// The VK platform's own kit; it is there when the page runs inside VK.

type Parameters = Record<string, string | number>;

export interface Vk {
  init(success: () => void, failure: () => void, version: string): void;
  api(method: string, parameters: Parameters, answer: (reply: { response?: unknown }) => void): void;
  callMethod(method: string, ...parameters: (string | number)[]): void;
}

export const vk = (): Vk | undefined => (globalThis as { VK?: Vk }).VK;
