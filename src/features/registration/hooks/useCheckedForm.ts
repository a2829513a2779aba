import { useEffect, useEffectEvent } from 'react';
import { type DefaultValues, type FieldPath, useForm, useWatch } from 'react-hook-form';

import { useSubmit } from '@/hooks/forms/useSubmit';

type Texts<Values> = Record<keyof Values, string>;

interface CheckedForm<Values extends Texts<Values>> {
  mode: 'onTouched' | 'onChange';
  defaultValues: DefaultValues<Values>;
  /** Whether every field keeps its rules. */
  isRight: (values: Values) => boolean;
  /** While the back end's refusal is told: what each field says about it, '' where the colours alone do. */
  marks?: readonly (readonly [name: FieldPath<Values>, message: string])[];
  onSubmit: (values: Values) => void;
}

/**
 * A form of texts that the back end judges. What it refused may be sent again as it is: perhaps only the connection was
 * lost. Typing draws the field again, and the step only when its button changes.
 */
export function useCheckedForm<Values extends Texts<Values>>(props: CheckedForm<Values>) {
  const { mode, defaultValues, isRight, marks, onSubmit } = props;
  const form = useForm<Values>({ mode, defaultValues });
  const isComplete = useWatch({ control: form.control, compute: isRight });

  const mark = useEffectEvent(() => {
    for (const [name, message] of marks ?? []) form.setError(name, { message });
  });
  const told = marks?.join();
  useEffect(() => {
    if (told !== undefined) mark();
  }, [told]);

  return { form, isComplete, submit: useSubmit(form, onSubmit) };
}
