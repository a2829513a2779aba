/*
 * Lays out a band with the point balance on one side and the reward bag's button on the other. The
 * balance comes from a hook, the line count and the press handler from the parent. The club flag
 * swaps the component that shows the balance, adds a style to the band and is handed on to the
 * bag's button.
 */
import { View } from 'react-native';

import { LanguageCodes } from '@/config/constants/screens';
import { useLanguage } from '@/content/useLanguage';
import { ClubLoyaltyCardLogo } from '@/features/points/components/ClubLoyaltyCardLogo';
import { RewardPoint } from '@/features/points/components/RewardPoint';
import { useBalance } from '@/features/points/hooks/useBalance';
import { RewardBag } from '@/features/rewards/components/RewardBag';
import { useRewardTexts } from '@/features/rewards/hooks/useRewardTexts';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { getPointTextForPoland } from '@/translations/pointsTexts';

import { styles } from './styles';

interface PointsAndBagProps {
  lineCount: number;
  onBagPress: () => void;
  isClub?: boolean;
}

/** The band with the balance and the bag's button. */
export function PointsAndBag({ lineCount, onBagPress, isClub = false }: PointsAndBagProps) {
  const texts = useRewardTexts();
  const balance = useBalance();
  // The club logo gets the raw balance together with this formatter, while RewardPoint gets the
  // balance already formatted.
  const { pointFormat } = useCurrencyFormatter();
  // For Polish the balance goes into getPointTextForPoland to get the word; other languages show
  // the same label for 1 as for 5.
  const isPolish = useLanguage().currentLanguageCode === LanguageCodes.pl_PL;
  const label = texts.RewardView_targetTab_monthlyTarget_pointsText;
  return (
    <View style={[styles.band, isClub && styles.clubBand]}>
      {isClub ? (
        <ClubLoyaltyCardLogo totalRewardPoints={balance} pointFormat={pointFormat} />
      ) : (
        <RewardPoint
          totalRewardPoints={pointFormat(balance)}
          textForPoland={isPolish ? getPointTextForPoland(balance, texts, label) : label}
        />
      )}
      <RewardBag totalProductCount={lineCount} onBagPress={onBagPress} translate={texts} ClubLoyalty_Program={isClub} />
    </View>
  );
}
