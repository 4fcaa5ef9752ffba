import { useCallback, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { useErrand, type NextStep } from '../../components/useErrand';
import type { FieldHandle } from './FloatingLabelTextInput';

type Texts<Name extends string> = Record<Name, string>;
type Errors<Name extends string> = { [error in `${Name}Error`]?: string };

export type Form<Name extends string = string> = ReturnType<typeof useForm<Name>>;

/**
 * A form: its texts and errors, the rule that it must pass, and what sends it. The fields are named
 * in their order on the page: "next" on the keyboard goes from one to the next, "done" in the last
 * one sends. Whatever fails is told in the server's words, and the texts stay.
 */
export function useForm<Name extends string>(
  empty: Texts<Name>,
  judge: (texts: Texts<Name>) => Errors<Name> & { status: boolean },
  send: (texts: Texts<Name>) => Promise<NextStep>,
) {
  const [texts, setTexts] = useState(empty);
  const [errors, setErrors] = useState<Errors<Name>>({});
  const fields = useRef(new Map<Name, FieldHandle>());
  const { run, isRunning: isSending } = useErrand();
  const names = Object.keys(empty) as Name[];

  const submit = () => {
    Keyboard.dismiss();
    if (isSending) return;
    const judgement = judge(texts);
    setErrors(judgement);
    if (!judgement.status) return false;
    run(() => send(texts));
  };

  return {
    texts,
    errors,
    isSending,
    submit,
    write(name: Name, text: string) {
      setTexts((current) => ({ ...current, [name]: text }));
      setErrors((current) => ({ ...current, [`${name}Error`]: '' }));
    },
    blame: (found: Errors<Name>) => setErrors((current) => ({ ...current, ...found })),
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
      else submit();
    },
  };
}
