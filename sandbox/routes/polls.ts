import type { FastifyInstance } from 'fastify';
import { userOf } from '../core/callers';
import { answered } from '../core/catalogue';
import { utcText } from '../core/dates';
import { invalid } from '../core/refusal';
import type { Sandbox } from '../core/sandbox';
import { id, read } from '../core/shape';
import { categoryName } from '../model/categories';
import { votingEnd } from '../model/polls';

export function pollRoutes(api: FastifyInstance, sandbox: Sandbox): void {
  api.get('/userpoll', (request) => {
    const caller = userOf(request, sandbox);
    const { catalogue, state } = sandbox;
    const votesFor = (pollId: number, optionId: number) =>
      state.votes.filter((vote) => vote.pollId === pollId && vote.optionId === optionId);
    return {
      data: catalogue.live('polls').map((entry) =>
        answered(entry, 'en', {
          id: entry.id,
          category_name: categoryName(entry.content.category, 'en'),
          voting_end_date: utcText(votingEnd(sandbox, entry)),
          poll: {
            question: entry.content.question,
            options: entry.content.options.map((option) => {
              const votes = votesFor(entry.id, option.id);
              return {
                id: option.id,
                ...option.text,
                number_of_users: option.votes + votes.length,
                voted: votes.some(({ userId }) => userId === caller.id) ? 1 : 0,
              };
            }),
          },
        }),
      ),
      lastModifiedDate: catalogue.lastDate('polls'),
    };
  });

  api.post('/userpoll', (request) => {
    const caller = userOf(request, sandbox);
    const sent = read(request.body, { user_poll_id: id, user_poll_option_id: id });
    const poll = sandbox.catalogue.find('polls', sent.user_poll_id);
    if (!poll?.content.options.some((option) => option.id === sent.user_poll_option_id))
      throw invalid('unknown poll or option');
    if (votingEnd(sandbox, poll) <= sandbox.clock.now()) return {};
    const { state } = sandbox;
    state.votes = state.votes.filter(({ userId, pollId }) => userId !== caller.id || pollId !== poll.id);
    state.votes.push({ userId: caller.id, pollId: poll.id, optionId: sent.user_poll_option_id });
    return {};
  });
}
