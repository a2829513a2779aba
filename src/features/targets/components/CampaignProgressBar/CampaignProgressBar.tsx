/*
 * Shows progress towards an amount as a row with a caption, with the details inside it. Both get
 * their numbers from the same progress object, so one component serves a campaign and its
 * prerequisite alike.
 */
import type { Progress } from '@/features/targets/cards/progress';
import { ProgressRow } from '@/features/targets/components/ProgressRow';
import { TargetDetails } from '@/features/targets/components/TargetDetails';
import { useTargetWording } from '@/features/targets/hooks/useTargetWording';

interface CampaignProgressBarProps {
  progress: Progress;
  /** Shown once the target is reached. */
  finalMessage: string;
  /**
   * Applied to the row, the details' title and their button text, so they match the card.
   */
  textColor: string;
}

/** How far the store is with a campaign or its prerequisite. */
export function CampaignProgressBar({ progress, finalMessage, textColor }: CampaignProgressBarProps) {
  const { texts, money } = useTargetWording();
  // A target of 0 has no amount to name, so the caption says completed instead of "of" and a sum.
  const { dollarTarget, dollarSpend } = progress;
  const ink = { color: textColor };
  return (
    <ProgressRow
      progress={progress}
      caption={dollarTarget ? `${texts.TargetProgress_of} ${money(dollarTarget)}` : texts.target_Completed}
      textStyle={ink}
    >
      <TargetDetails
        maxValue={dollarTarget}
        currentVal={dollarSpend}
        congratsTitle={finalMessage}
        titleStyle={ink}
        btnTextStyle={ink}
      />
    </ProgressRow>
  );
}
