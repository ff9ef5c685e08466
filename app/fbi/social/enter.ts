// Opens the brain-teaser in a social network: it brings the player's friends and saved progress.
import type { Network } from '../../kit/outside/social/network.ts';
import { pageArguments } from '../../kit/rules/page-arguments.ts';
import { system } from '../services/system.ts';
import { session } from '../session.ts';
import { UserData } from '../user-data.ts';

/** Enters the network that the page's address names. Only that network's code is loaded. */
export async function enter(): Promise<Network> {
  const { platform } = system;
  if (/iPad|iPhone|iPod/.test(navigator.userAgent)) system.environment = 'ios';
  if (platform === 'fbi') return (await import('./facebook.ts')).enterFacebook();
  const network = await openNetwork(platform);
  UserData.changeLangByCode('ru');
  takePush(network.launch.custom_args);
  await (await import('./racers.ts')).bringRacers(network);
  return network;
}

async function openNetwork(platform: typeof system.platform): Promise<Network> {
  if (platform === 'ok') return (await import('../../kit/outside/social/ok-phone.ts')).openOkPhone();
  if (platform === 'okWeb') return (await import('../../kit/outside/social/ok-web.ts')).openOkWeb();
  const { openVk } = await import('../../kit/outside/social/vk.ts');
  return openVk({ version: '5.92', isDirect: platform === 'vkDirect' });
}

/** Notes what a message from OK promised to the player who tapped it, as in "push=lvltips". */
function takePush(customArgs = ''): void {
  const { push } = pageArguments(customArgs);
  if (push === 'lvltips' || push === 'traning') session.pushed = push;
}
