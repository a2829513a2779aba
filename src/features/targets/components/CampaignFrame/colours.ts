import type { TargetDesign } from '@/features/targets/types';
import type { TargetModel } from '@/pricing/targets/types';
import { color } from '@/theme';

export type Colours = Required<TargetDesign>;

const plain: Colours = {
  backgroundColor: color._WHITE,
  textColor: color._171717,
  buttonBackgroundColor: color._0073DA,
  buttonTextColor: color._WHITE,
};

/** A campaign's own colours show once it is joined, over those of its kind of card. */
export const coloursOf = ({ optedIn, colorStyle }: TargetModel, joined: TargetDesign): Colours =>
  optedIn ? { ...plain, ...joined, ...colorStyle } : plain;
