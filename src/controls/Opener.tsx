import { type ReactNode, useState } from 'react';

import { Button } from '@/components/atoms/Button';

import { styles } from './styles';

interface OpenerProps {
  name: string;
  /** Draws what the button opens. */
  children: (isOpen: boolean, close: () => void) => ReactNode;
}

/** A button for what lies over the screen. */
export function Opener({ name, children }: OpenerProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button
        title={name}
        onPress={() => setOpen(true)}
        style={styles.opener}
        textStyle={styles.openerText}
        testID={`open ${name}`}
      />
      {children(isOpen, () => setOpen(false))}
    </>
  );
}
