import { isIPhone } from '@/platform/isIPhone';

/** On iOS a window that opens while another is closing may never show. */
export async function windowGap(): Promise<void> {
  if (isIPhone()) await new Promise(resolve => setTimeout(resolve, 1000));
}
