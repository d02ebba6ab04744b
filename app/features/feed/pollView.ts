import type { Language } from '../../config/strings';
import { dayjs } from '../../core/helpers/dates';
import { convertPercentageString, countPercentage } from '../../core/helpers/numbers';
import type { PollRecord } from '../accounts/userRecords';

export interface ChoiceView {
  id: number;
  text: string;
  isOwn: boolean;
  /** 0 while the shares are still a secret. */
  percentage: number;
  /** " 63%" */
  share?: string;
}

export interface PollView {
  question: string;
  choices: ChoiceView[];
  totalVotes: number;
  hasEnded: boolean;
  hasVoted: boolean;
}

/** What a poll shows now. The shares come out with the user's own vote, or with the end of the voting. */
export function pollView({ poll, voting_end_date }: PollRecord, language: Language, now = dayjs()): PollView {
  const options = poll.options ?? [];
  const totalVotes = options.reduce((sum, { number_of_users }) => sum + number_of_users, 0);
  const hasEnded = now.isAfter(dayjs.utc(voting_end_date), 'second');
  const hasVoted = options.some(({ voted }) => voted === 1);
  const choices = options.map((option): ChoiceView => {
    const percentage = hasEnded || hasVoted ? countPercentage(option.number_of_users, totalVotes) : 0;
    return {
      id: option.id,
      text: option[language] ?? '',
      isOwn: option.voted === 1,
      percentage,
      share: hasEnded || hasVoted ? convertPercentageString(percentage) : undefined,
    };
  });
  return { question: poll.question[language] ?? '', choices, totalVotes, hasEnded, hasVoted };
}
