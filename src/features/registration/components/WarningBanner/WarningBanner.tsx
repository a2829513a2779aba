import type { ReactNode } from 'react';

import { Icon } from '@/components/atoms/Icon';
import { Banner } from '@/components/molecules/Banner';

import { styles } from './styles';

const Sign = () => <Icon type={Icon.Types.AntDesign} name="warning" style={styles.sign} />;

interface WarningBannerProps {
  /** An error holds the user back, a caution asks for a second look. */
  kind: 'error' | 'caution';
  children: ReactNode;
  testID: string;
}

export const WarningBanner = ({ kind, children, testID }: WarningBannerProps) => (
  <Banner Icon={Sign} title={children} bannerContainerStyle={styles[kind]} testID={testID} />
);
