import type { ActivityContent, CategoryId, Lang, MILESTONE_GROUPS, Place, Texts } from '../types';

type GroupOf<Key> = Key extends `${string}_${infer Group}` ? Group : never;
type Group = GroupOf<(typeof MILESTONE_GROUPS)[number]>;

/**
 * A game that a child plays for months, each time a little differently.
 * Every stage is an activity of the catalogue; what it does not say itself it has from its game.
 */
export interface Game {
  /** One to three icons of the set "fluent-emoji", from which the picture is made: "baby mirror" */
  motif: string;
  places: Place[];
  groups: Group[];
  objective: Texts;
  /** HTML */
  materials: Texts;
  stages: Stage[];
}

type Stage = {
  /** Never used again for another activity: children's histories and the app's pictures go by it. */
  id: number;
  month: number;
  /** Ids of the milestones it leads to */
  milestones?: number[];
  motif?: string;
  materials?: Texts;
  /** In addition to the game's */
  groups?: Group[];
  views?: number;
  public?: boolean;
} & Record<Lang, [title: string, description: string]>;

const VIEWS = [0, 950, 999, 1000, 1500, 25_000, 1_200_000];

export function activitiesOf(category: CategoryId, games: Game[]): ActivityContent[] {
  return games.flatMap(({ stages, ...game }) =>
    stages.map(({ en, es, ...stage }) => ({
      ...game,
      milestones: [],
      views: VIEWS[stage.id % VIEWS.length],
      ...stage,
      category,
      groups: [...game.groups, ...(stage.groups ?? [])],
      title: { en: en[0], es: es[0] },
      description: { en: en[1], es: es[1] },
      label: { en: `Month ${stage.month}`, es: `Mes ${stage.month}` },
    })),
  );
}
