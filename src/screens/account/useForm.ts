import { useCallback, useRef, useState } from 'react';

import type { FieldHandle } from './FloatingLabelTextInput';

/** What the rules of `formValidators` give. */
type Judgement<Name extends string> = { [error in `${Name}Error`]?: string };

export type Form<Name extends string = string> = ReturnType<typeof useForm<Name>>;

/**
 * The texts and errors of a form. The fields are named in their order on the page: "next" on the
 * keyboard goes from one to the next, "done" in the last one sends.
 */
export function useForm<Name extends string>(empty: Record<Name, string>, send: () => void) {
  const [texts, setTexts] = useState(empty);
  const [errors, setErrors] = useState<Judgement<Name>>({});
  const fields = useRef(new Map<Name, FieldHandle>());
  const names = Object.keys(empty) as Name[];

  return {
    texts,
    errors,
    write(name: Name, text: string) {
      setTexts((current) => ({ ...current, [name]: text }));
      setErrors((current) => ({ ...current, [`${name}Error`]: '' }));
    },
    blame: (found: Judgement<Name>) => setErrors((current) => ({ ...current, ...found })),
    /** Shows what a rule found, and tells whether the form may be sent. */
    passes(judgement: Judgement<Name> & { status: boolean }) {
      setErrors(judgement);
      return judgement.status;
    },
    reset() {
      setTexts(empty);
      setErrors({});
    },
    register: useCallback((name: Name, field: FieldHandle | null) => {
      if (field) fields.current.set(name, field);
      else fields.current.delete(name);
    }, []),
    isLast: (name: Name) => name === names.at(-1),
    goOn(name: Name) {
      const next = names[names.indexOf(name) + 1];
      if (next) fields.current.get(next)?.focus();
      else send();
    },
  };
}
