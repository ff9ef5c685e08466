// Stands in for the ad plugin while you develop and in tests: same calls, same window events.
// Give it orders from a page, a test or the console:
//   adStandIn.loads = false      ads fail to load until this is true again
//   adStandIn.absent = true      no ad is ready until this is false again
//   adStandIn.next = 'pays'      the next ad reports the reward and closes by itself
//                  = 'closes'        closes without a reward
//                  = 'paysLate'      closes first and reports the reward then
//                  = 'paysAndStays'  reports the reward and waits until the player closes it
//                  = 'fails'         reports that it can't be shown
//                  = 'neverAnswers'  never appears and reports nothing
(() => {
  const MOMENT = 300;
  const standIn = { loads: true, absent: false, next: null };
  const ready = {};

  const russian = /^(ru|be|uk|az|uz|kz)/.test(navigator.language);
  const texts = russian
    ? {
        title: 'Тут будет реклама',
        story: 'В телефоне здесь идёт ролик.',
        earn: 'Получить награду',
        close: 'Закрыть',
      }
    : {
        title: 'Your ad goes here',
        story: 'On a phone, a video plays now.',
        earn: 'Earn the reward',
        close: 'Close',
      };

  const tell = (name, adUnitId, details) =>
    window.dispatchEvent(Object.assign(new Event(name), { adUnitId, networkName: 'Stand-in', ...details }));

  const load = (kind, unit) =>
    setTimeout(() => {
      ready[unit] = standIn.loads;
      if (standIn.loads) tell(`On${kind}LoadedEvent`, unit);
      else tell(`On${kind}LoadFailedEvent`, unit, { errorCode: '204' });
    }, MOMENT);

  const show = (kind, unit) => {
    const { next } = standIn;
    standIn.next = null;
    ready[unit] = false;
    const rewarded = kind === 'RewardedAd';
    if (next === 'neverAnswers') return;
    if (next === 'fails') {
      const name = rewarded ? 'OnRewardedAdFailedToDisplayEvent' : 'OnInterstitialAdFailedToDisplayEvent';
      setTimeout(() => tell(name, unit, { errorCode: '-1' }), MOMENT);
      return;
    }

    const pay = () =>
      tell('OnRewardedAdReceivedRewardEvent', unit, { rewardLabel: 'Reward', rewardAmount: 1 });
    const stays = next === 'paysAndStays';
    const card = openCard(rewarded && !stays, (earned) => {
      if (earned && next !== 'paysLate') pay();
      tell(`On${kind}HiddenEvent`, unit);
      if (earned && next === 'paysLate') setTimeout(pay, MOMENT);
    });
    tell(`On${kind}DisplayedEvent`, unit);
    if (stays) setTimeout(pay, MOMENT);
    if (!next || stays) return;
    // This ad closes by itself. Its buttons are off, since one may lie where the page's own button was: a second quick
    // tap would close the ad too early.
    for (const button of card.querySelectorAll('button')) button.disabled = true;
    setTimeout(() => card.close(next.startsWith('pays') && rewarded ? 'earn' : 'close'), MOMENT);
  };

  /** Covers the page with an ad; calls `closed` with whether the player earned the reward. */
  function openCard(rewarded, closed) {
    const host = document.createElement('div');
    const earn = rewarded ? `<button value="earn">${texts.earn}</button>` : '';
    host.attachShadow({ mode: 'open' }).innerHTML = `
      <style>${style}</style>
      <dialog>
        <form method="dialog">
          ${picture}
          <h1>${texts.title}</h1>
          <p>${texts.story}</p>
          ${earn}
          <button value="close">${texts.close}</button>
        </form>
      </dialog>`;
    document.body.append(host);

    // No event may reach the page beneath, as under a real ad.
    for (const type of [
      'keydown',
      'keyup',
      'pointerdown',
      'pointerup',
      'mousedown',
      'mouseup',
      'touchstart',
      'touchend',
    ]) {
      host.addEventListener(type, (event) => event.stopPropagation());
    }
    const dialog = host.shadowRoot.querySelector('dialog');
    dialog.addEventListener('close', () => {
      host.remove();
      closed(dialog.returnValue === 'earn');
    });
    dialog.showModal();
    return dialog;
  }

  // The host element covers the page until the reward is reported: the dialog lets taps through as soon as it closes.
  const style = `
    :host { position: fixed; inset: 0; }
    dialog {
      box-sizing: border-box; width: 100vw; height: 100dvh; max-width: none; max-height: none;
      margin: 0; padding: 16px; border: 0; overflow: auto; display: grid; place-items: center;
      background: radial-gradient(circle at 50% 45%, #fff6 0, #fff0 60%),
        repeating-conic-gradient(from 5deg at 50% 45%, #2f9bf0 0 12deg, #46aef7 0 24deg);
      font: 700 18px/1.35 Rubik, system-ui, sans-serif; color: #2b2350; text-align: center;
    }
    form {
      box-sizing: border-box; width: min(100%, 360px); padding: 20px 22px 24px; display: grid; gap: 12px;
      background: linear-gradient(#fffdf5, #ffedc9); border: 4px solid #2b2350; border-radius: 32px;
      box-shadow: inset 0 0 0 5px #fff, 0 10px 0 #1a5fae, 0 22px 40px #0b2a5580;
      animation: pop .35s cubic-bezier(.3, 1.6, .6, 1);
    }
    svg { width: min(100%, 34vh, 210px); margin: 0 auto; }
    h1 { margin: 0; font-size: 27px; line-height: 1.15; font-weight: 900; }
    p { margin: 0 0 6px; font-weight: 500; }
    button {
      font: inherit; font-size: 20px; font-weight: 800; min-height: 56px; padding: 8px 16px; cursor: pointer;
      color: #2b2350; background: linear-gradient(#fff, #e3e8f7); border: 3px solid #2b2350; border-radius: 20px;
      box-shadow: inset 0 -5px 0 #b9c3e0, inset 0 2px 0 #fff;
    }
    button[value=earn] {
      color: #fff; text-shadow: 0 2px 0 #1d6b1f; background: linear-gradient(#7fe04e, #35b02c);
      box-shadow: inset 0 -5px 0 #238a26, inset 0 2px 0 #c9ffa6;
    }
    button:active { transform: translateY(2px); filter: brightness(.95); }
    button:focus-visible { outline: 4px solid #ffb21e; outline-offset: 2px; }
    @keyframes pop { from { transform: scale(.7); opacity: 0; } }
    @media (max-height: 480px) { svg { display: none; } }`;

  const picture = `
    <svg viewBox="0 0 210 150" fill="none" stroke="#2b2350" stroke-width="5" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true">
      <path d="M82 30 62 8M118 30l24-22" /><circle cx="62" cy="8" r="5" fill="#ff6b5e" /><circle cx="142" cy="8" r="5" fill="#ff6b5e" />
      <path d="M58 132l-8 14M152 132l8 14" />
      <rect x="28" y="28" width="154" height="106" rx="24" fill="#ff8a3c" />
      <path d="M34 96v14a18 18 0 0 0 18 18h106a18 18 0 0 0 18-18V96" stroke="#d9601c" stroke-width="6" />
      <rect x="42" y="42" width="104" height="78" rx="16" fill="#3d3a86" />
      <path d="M50 60q2-10 12-11h30" stroke="#8f8bea" />
      <path d="M82 62.5v37l32-18.5z" fill="#ffd23c" />
      <circle cx="164" cy="60" r="7" fill="#fff3d6" /><circle cx="164" cy="82" r="7" fill="#fff3d6" />
      <path d="M158 104h12M158 114h12" stroke-width="4" />
      <g stroke-width="3" fill="#ffd23c"><path d="m14 62 4 8 9 1-6.5 6 1.6 9-8.1-4.4L6 86l1.5-9L1 71l9-1z" /><path d="m193 20 3 6 7 1-5 5 1 7-6-3.5-6 3.5 1-7-5-5 7-1z" /></g>
    </svg>`;

  window.adStandIn = standIn;
  window.applovin = {
    initialize: (_sdkKey, done) => setTimeout(done, MOMENT, { countryCode: '' }),
    loadInterstitial: (unit) => load('Interstitial', unit),
    isInterstitialReady: (unit) => ready[unit] === true && !standIn.absent,
    showInterstitial: (unit) => show('Interstitial', unit),
    loadRewardedAd: (unit) => load('RewardedAd', unit),
    isRewardedAdReady: (unit) => ready[unit] === true && !standIn.absent,
    showRewardedAd: (unit) => show('RewardedAd', unit),
  };
})();
