import { useCallback, useState } from 'react';

import type { TargetModel } from '@/pricing/targets/types';

/** The popup with a campaign's conditions. They stay in it while it fades. */
export function useTargetContentView() {
  const [termsModalVisible, setTermsModalVisible] = useState(false);
  const [terms, setTerms] = useState<TargetModel['terms']>();
  const showTerms = useCallback((target: TargetModel) => {
    setTerms(target.terms);
    setTermsModalVisible(true);
  }, []);
  return { termsModalVisible, setTermsModalVisible, terms, showTerms };
}
