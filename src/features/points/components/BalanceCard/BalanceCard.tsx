import { views } from '@/config/routes/views';
import { RewardPointCard } from '@/features/points/components/RewardPointCard';
import { useBalance } from '@/features/points/hooks/useBalance';
import { useTradePoints } from '@/features/points/hooks/useTradePoints';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';

interface BalanceCardProps {
  /** The tab whose way to earn points a link explains. */
  showEarnPointsHint?: typeof views.target | typeof views.sellMore;
}

/** The balance at the top of a tab. Its button leads to the rewards or, without points, to how they are earned. */
export function BalanceCard({ showEarnPointsHint }: BalanceCardProps) {
  const { RewardPointsCardTranslation: texts, Translate } = useTranslate();
  const { pointFormat } = useCurrencyFormatter();
  const { RedirectToView } = useNavigate();
  const { handleTradePointsClick } = useTradePoints();
  const balance = useBalance();

  return (
    <RewardPointCard
      type={1}
      showEarnPointsHint={showEarnPointsHint}
      translate={{ ...texts, Points_Keys: Translate.Points_Keys }}
      totalRewardPoints={balance}
      pointFormat={pointFormat}
      buttonTitle={balance > 0 ? texts.HomeView_tradePointsText : Translate.RewardPointsCard_zeroPoints_ctaButton_title}
      onPressTradePointsClick={balance > 0 ? handleTradePointsClick : () => RedirectToView(views.faq)}
    />
  );
}
