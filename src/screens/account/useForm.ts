import { useCallback, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { useErrand, type NextStep } from '../../components/useErrand';
import { hideSnackbar } from '../../services/snackbar';
import type { FieldHandle } from './FloatingLabelTextInput';

type Texts<Name extends string> = Record<Name, string>;
type Errors<Name extends string> = { [error in `${Name}Error`]?: string };

/** What whoever sends the form may do with it. */
type Tools<Name extends string> = {
  blame(found: Errors<Name>): void;
  enter(name: Name): void;
  /** These texts are the server's now. What has been typed since they were sent stays. */
  markSaved(saved: Texts<Name>): void;
};

export type Form<Name extends string = string> = ReturnType<typeof useForm<Name>>;

/**
 * A form: its texts and errors, the rule that it must pass, and what sends it. The fields are named
 * in their order on the page: "next" on the keyboard goes from one to the next, "done" in the last
 * one sends. Whatever fails is told in the server's words, and the texts stay.
 *
 * Where the form begins with texts from the server, these may come again and be others by then:
 * they never replace what somebody has typed.
 */
export function useForm<Name extends string>(
  start: Texts<Name>,
  judge: (texts: Texts<Name>) => Errors<Name> & { status: boolean },
  send: (texts: Texts<Name>, form: Tools<Name>) => Promise<NextStep>,
) {
  const [typed, setTyped] = useState<Partial<Texts<Name>>>({});
  const texts: Texts<Name> = { ...start, ...typed };
  const [errors, setErrors] = useState<Errors<Name>>({});
  const fields = useRef(new Map<Name, FieldHandle>());
  const { run, isRunning: isSending } = useErrand();
  const names = Object.keys(start) as Name[];

  const tools: Tools<Name> = {
    blame: (found) => setErrors((current) => ({ ...current, ...found })),
    enter: (name) => fields.current.get(name)?.focus(),
    markSaved: (saved) =>
      setTyped((current) => {
        const isNew = ([name, text]: [string, unknown]) => text !== saved[name as Name];
        return Object.fromEntries(Object.entries(current).filter(isNew)) as typeof current;
      }),
  };

  const submit = () => {
    Keyboard.dismiss();
    if (isSending) return;
    const judgement = judge(texts);
    setErrors(judgement);
    if (!judgement.status) {
      const wrong = names.find((name) => judgement[`${name}Error`]);
      if (wrong) fields.current.get(wrong)?.showError();
      return false;
    }
    // What was said of the last try holds no more.
    hideSnackbar();
    run(() => send(texts, tools));
  };

  return {
    ...tools,
    texts,
    errors,
    isSending,
    submit,
    write(name: Name, text: string) {
      setTyped((current) => ({ ...current, [name]: text }));
      setErrors((current) => ({ ...current, [`${name}Error`]: '' }));
    },
    /** Forgets what was typed, and what was said of it. */
    reset() {
      setTyped({});
      setErrors({});
      hideSnackbar();
    },
    register: useCallback((name: Name, field: FieldHandle | null) => {
      if (field) fields.current.set(name, field);
      else fields.current.delete(name);
    }, []),
    isLast: (name: Name) => name === names.at(-1),
    goOn(name: Name) {
      const next = names[names.indexOf(name) + 1];
      if (next) tools.enter(next);
      else submit();
    },
  };
}
