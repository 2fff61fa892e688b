import { useState } from 'react';
import { ignoreFailure, isProgrammingError, untoldWordsOf } from '#/core/failures';
import { useOwnScene, type OwnScene } from '#/core/ownScene';
import type { News } from '#/core/scenes';
import { UnreadableReply } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { tell } from '#/ui/alerts';

/** What the work of one press can ask for. */
export interface Sending {
  /**
   * One call of several. When a later one fails, the next press does not repeat this one but takes its result, unless
   * `input` (compared by what it holds) has changed meanwhile.
   */
  step<Result>(name: string, input: unknown, call: () => Promise<Result>): Promise<Result>;
  /** Waits for the user's answer to a question: presses are still ignored, but no spinner turns behind it. */
  waitFor<Answer>(question: Promise<Answer>): Promise<Answer>;
  /** What was just sent must never be sent again: from now on every press is ignored, whatever happens next. */
  seal(): void;
}

export type Outcome<Result> =
  | { status: 'done'; result: Result }
  | { status: 'failed'; reason: unknown }
  /** Another press was at work, or there is nothing more to send. */
  | { status: 'ignored' };

export type Send = <Result>(work: (sending: Sending) => Promise<Result>) => Promise<Outcome<Result>>;

/** For what no component owns, such as a button of the navigation bar; screens take `useSending`. */
export function createSender(showSending: (isSending: boolean) => void = () => {}, scene?: OwnScene) {
  const stepsDone = new Map<string, { input: string | undefined; result: unknown }>();
  let isRunning = false;
  let isSealed = false;

  const sending: Sending = {
    async step<Result>(name: string, inputValues: unknown, call: () => Promise<Result>) {
      const input = JSON.stringify(inputValues);
      const done = stepsDone.get(name);
      if (done && done.input === input) return done.result as Result;
      stepsDone.delete(name);
      const result = await call();
      stepsDone.set(name, { input, result });
      return result;
    },
    waitFor(question) {
      showSending(false);
      return question.finally(() => showSending(true));
    },
    seal() {
      isSealed = true;
    },
  };

  return async <Result>(work: (sending: Sending) => Promise<Result>, news?: News): Promise<Outcome<Result>> => {
    if (isRunning || isSealed) return { status: 'ignored' };
    isRunning = true;
    showSending(true);
    // Before the first call: from then on the server may have taken something, whatever its answer is.
    if (news) scene?.leaveNews(news);
    try {
      const result = await work(sending);
      stepsDone.clear();
      return { status: 'done', result };
    } catch (reason) {
      ignoreFailure(reason);
      // Nobody knows how far the work had come: the server may have taken it already.
      if (isProgrammingError(reason)) sending.seal();
      const words =
        isProgrammingError(reason) || reason instanceof UnreadableReply
          ? strings.invalidAttempt
          : untoldWordsOf(reason);
      if (words) void tell(words);
      return { status: 'failed', reason };
    } finally {
      // A closed scene can still be pressed while it slides out.
      if (scene && !scene.isOpen()) sending.seal();
      isRunning = false;
      showSending(false);
    }
  };
}

/**
 * One press, one sending. Presses are ignored while the work runs, and for good once it has closed the scene, called
 * `seal` or met a programming error. After a failed call, an early return or a success on a form that stays open, the
 * next press works. `send` never rejects; the user has then been told why it failed.
 *
 * `news` is what the scene below has to hear of a change. It hears it when this scene closes, whichever way, also when
 * the answer was lost: the change may have arrived all the same, and would be made again over an old list.
 */
export function useSending(news?: News): { isSending: boolean; send: Send } {
  const scene = useOwnScene();
  const [isSending, setIsSending] = useState(false);
  const [send] = useState(() => createSender(setIsSending, scene));
  return { isSending, send: (work) => send(work, news) };
}
