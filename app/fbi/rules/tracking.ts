// What the tracking server is told. Each record is a query of its own, its members in the order given here.

export type TrackingRecord =
  | { method: 'login'; uuid: string; platform: string; lang: string }
  | { method: 'lvls'; lvl: number; life: number; tips: number }
  | { method: 'piggy'; gold: number; double: number }
  | {
      method: 'putUser';
      lvl: number;
      gold: number;
      gold_spend: number;
      spend_life: number;
      ads_to_play: number;
      back_to_play: number;
      piggy_count: number;
      piggy_double: number;
      profit: number;
      bank_ads: number;
    };

export function trackingQuery(record: TrackingRecord & { uid?: string | number }): string {
  const { method, uid, ...values } = record;
  const members = Object.entries({ method, ...(uid !== undefined && { uid }), ...values });
  return new URLSearchParams(members.map(([name, value]) => [name, String(value)])).toString();
}
