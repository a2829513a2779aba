/*
 * Shows the contact card for feedback and one message for each value of `MessageModalIconKind`. A
 * kind added to that enum gets its own opener here, with the value as key and in the name. Both
 * callbacks of a message just close it.
 */
import { Example } from '@/controls/Example';
import { Opener } from '@/controls/Opener';
import { Contact } from '@/features/support/components/faq/ContactCard';
import { MessageModal, MessageModalIconKind } from '@/features/support/components/MessageModal';

export default function Support() {
  return (
    <>
      <Example name="An invitation to give feedback">
        <Contact />
      </Example>
      <Example name="Messages">
        {Object.values(MessageModalIconKind).map(kind => (
          <Opener key={kind} name={`A message of ${kind}`}>
            {(isOpen, close) => (
              <MessageModal
                visible={isOpen}
                iconKind={kind}
                title="Your request"
                message="A few words about what has happened."
                onButtonPress={close}
                onCloseModal={close}
              />
            )}
          </Opener>
        ))}
      </Example>
    </>
  );
}
