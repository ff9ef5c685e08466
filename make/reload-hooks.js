// Hooks into Node's search for modules: gives changed modules a new address, so that they are loaded anew.
const versions = new Map();

export function initialize({ port }) {
  port.on('message', ({ addresses, version }) => {
    for (const address of addresses) versions.set(address, version);
    port.postMessage('done');
  });
}

export async function resolve(specifier, context, next) {
  const found = await next(specifier, context);
  const version = versions.get(found.url);
  return version ? { ...found, url: `${found.url}?${version}` } : found;
}
