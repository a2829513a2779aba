/*
 * Wraps its children in an accordion with the look that the sections of a filter sheet share, and
 * without animation.
 */
import type { ReactNode } from 'react';

import { Accordion } from '@/components/atoms/Accordion';

import { styles } from './styles';

interface FilterSectionProps {
  title?: string;
  /**
   * Also adds room below the rows, which the end of the sheet needs.
   */
  lastChild?: boolean;
  children: ReactNode;
}

/** A part of a filter sheet, closed at first. */
export function FilterSection({ title, lastChild = false, children }: FilterSectionProps) {
  return (
    <Accordion
      disableAnimation
      title={title}
      lastChild={lastChild}
      Children={children}
      containerStyle={styles.section}
      questionRow={styles.header}
      cleanRadius={styles.line}
      titleStyle={styles.title}
      answerRow={lastChild && styles.lastRows}
    />
  );
}
