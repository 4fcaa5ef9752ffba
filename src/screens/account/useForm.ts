import { useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { sayUnsent, useAsyncAction, type NextStep } from '../../components/useAsyncAction';
import { inTurnOfWindows } from '../../platform/otherWindows';
import { inThisSession } from '../../services/endOfSession';
import { wayBack } from '../../services/navigation';
import { enqueue } from '../../services/requestQueue';
import { SNACKBAR, hideSnackbar, showErrorMessage, showSnackbar } from '../../services/snackbar';
import { useUserId } from '../../store/hooks';
import { comeBack, open, putFirst, remove } from '../write/drafts';
import type { FieldHandle } from './FloatingLabelTextInput';

type Texts<Name extends string> = Record<Name, string>;
type Errors<Name extends string> = { [error in `${Name}Error`]?: string };
type Step = () => void;

/** What the sending ends with if it has failed. Unless it is said otherwise, the page tells why. */
export type GiveUp = (failure: unknown, here?: Step) => NextStep;

/** What whoever sends the form may do with it. */
type Tools<Name extends string> = {
  blame(found: Errors<Name>): void;
  enter(name: Name): void;
  /** These texts are the server's now. What has been typed since they were sent stays. */
  markSaved(saved: Texts<Name>): void;
};
type SendingTools<Name extends string> = Tools<Name> & {
  /** What stood before: for an edit, what the server has just said. */
  before: Texts<Name>;
  giveUp: GiveUp;
  /** What the sending ends with if the server can't take what one of the fields says. */
  refuse(name: Name, message: string): NextStep;
};

/** For a form that may be left while it is sent: if that fails, its texts come back. */
type Unsent<Name extends string> = {
  /** Where they wait until the form opens again. */
  place: string;
  /** Those that come back, if not all of them. Passwords must not. */
  keeps?: NoInfer<Name>[];
  /** Said to whoever has gone on. */
  what: string;
  /** In place of the mere way back to the page. */
  reopen?: (texts: Texts<Name>, back: Step) => void;
  /** For a form in a sheet or a card: closing that is leaving. */
  showing?: unknown;
  /**
   * For an edit of what stands already: asks the server for it. Only what was changed in the form is laid
   * over that, as other fields may have been changed on another device. Whoever opens the form while an
   * edit is still on its way goes on from there, and theirs is sent after it.
   */
  readLatest?: () => Promise<Texts<Name>>;
};

/** What the edits that are on their way change, by their author and place. */
const pendingEdits = new Map<string, object>();

/** Texts that weren't taken, and what may still stand there if nobody has saved anything newer. */
type Failed<Name extends string> = { texts: Partial<Texts<Name>>; before: Texts<Name>[] };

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
  send: (texts: Texts<Name>, form: SendingTools<Name>) => Promise<NextStep>,
  unsent?: Unsent<Name>,
) {
  const author = useUserId();
  const takeBack = () => {
    const kept = unsent && open(unsent.place, author);
    remove(kept);
    return kept?.draft as Failed<Name> | undefined;
  };
  const editKey = `${author} ${unsent?.place}`;
  const [pending, setPending] = useState(() => pendingEdits.get(editKey));
  const [typed, setTyped] = useState<Partial<Texts<Name>>>({});
  const [failed, setFailed] = useState(takeBack);
  const [sent, setSent] = useState(pending && { ...start, ...pending });
  comeBack.useListener(() => {
    const back = takeBack();
    if (!back) return;
    setSent(undefined);
    setFailed(back);
  });
  // What has been saved since is newer, on whatever device, and so is what has been typed.
  const isNewest = ([name]: [string, unknown]) =>
    failed?.before.some((before) => before[name as Name] === start[name as Name]);
  const failedTexts = Object.fromEntries(Object.entries(failed?.texts ?? {}).filter(isNewest));
  const changes: Partial<Texts<Name>> = { ...failedTexts, ...typed };
  const texts: Texts<Name> = { ...start, ...pending, ...changes };
  const latest = useRef(texts);
  useEffect(() => void (latest.current = texts));
  const [errors, setErrors] = useState<Errors<Name>>({});
  const fields = useRef(new Map<Name, FieldHandle>());
  const { run, isRunning: isSending } = useAsyncAction(unsent?.showing);
  const names = Object.keys(start) as Name[];

  const tools: Tools<Name> = {
    blame: (found) => setErrors((current) => ({ ...current, ...found })),
    enter: (name) => fields.current.get(name)?.focus(),
    markSaved(saved) {
      setSent(undefined);
      setPending(undefined);
      setFailed(undefined);
      setTyped((current) => {
        const isNew = ([name, text]: [string, unknown]) => text !== saved[name as Name];
        return Object.fromEntries(Object.entries(current).filter(isNew)) as typeof current;
      });
    },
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
    setSent(texts);
    const back = wayBack();
    const { place = '', keeps = names, readLatest } = unsent ?? {};
    const kept = Object.fromEntries(
      Object.entries(changes).filter(([name]) => keeps.includes(name as Name)),
    );

    const earlier = pendingEdits.get(editKey);
    const before = [start, { ...start, ...earlier }];
    let hasFailed = false;
    const giveUp: GiveUp = (failure, here = () => void showErrorMessage(failure)) => {
      hasFailed = true;
      setSent(undefined);
      return {
        // A mere sign means that the session has ended: nothing has gone wrong.
        here: () => typeof failure !== 'symbol' && here(),
        elsewhere() {
          if (!unsent) return void showErrorMessage(failure);
          putFirst({ place, author, draft: { texts: kept, before } });
          comeBack.emit();
          const { what, reopen } = unsent;
          sayUnsent(failure, what, () => (reopen ? reopen(texts, back) : back()));
        },
      };
    };
    const refuse = (name: Name, message: string) =>
      giveUp({ status: 0, message }, () => {
        // Somebody may have typed on. What stands there by now isn't to blame.
        const isThere = latest.current[name] === texts[name];
        if (isThere) tools.blame({ [`${name}Error`]: message } as Errors<Name>);
        else showSnackbar(message, { duration: SNACKBAR.long });
        tools.enter(name);
      });
    const sendingTools = { ...tools, before: start, giveUp, refuse };
    if (!readLatest) return void run(() => send(texts, sendingTools).catch(giveUp));

    const edit = async () => {
      const latestTexts = await readLatest();
      before.push(latestTexts);
      const next = { ...latestTexts, ...earlier, ...changes };
      return send(next, { ...sendingTools, before: latestTexts });
    };
    // The newest edit carries the changes of those that are still on their way: only its failure counts.
    const all = { ...earlier, ...kept };
    pendingEdits.set(editKey, all);
    run(async () => {
      const inTurn = () => inTurnOfWindows(editKey, inThisSession(edit));
      const next = await enqueue(editKey, inTurn).catch(giveUp);
      if (pendingEdits.get(editKey) !== all) return hasFailed ? undefined : next;
      pendingEdits.delete(editKey);
      return next;
    });
  };

  return {
    ...tools,
    texts,
    errors,
    isSending,
    /** What has been sent and wasn't refused. Whoever leaves now loses only what they have typed since. */
    sent,
    submit,
    write(name: Name, text: string) {
      setTyped((current) => ({ ...current, [name]: text }));
      setErrors((current) => ({ ...current, [`${name}Error`]: '' }));
    },
    /** Forgets what was typed, and what was said of it. */
    reset() {
      setTyped({});
      setFailed(undefined);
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
