import { createEndOfList } from './endOfList';

function list(content: number) {
  const onEnd = jest.fn();
  const end = createEndOfList(onEnd, 0.05);
  end.measured({ visible: 600, content });
  return { onEnd, end };
}

it('asks once for each fling that reaches the end', () => {
  const { onEnd, end } = list(2000);
  end.fling();
  end.measured({ offset: 700 });
  expect(onEnd).toHaveBeenCalledTimes(0);
  end.measured({ offset: 1390 });
  end.measured({ offset: 1400 });
  expect(onEnd).toHaveBeenCalledTimes(1);
  end.fling();
  expect(onEnd).toHaveBeenCalledTimes(2);
});

it('asks nothing when the end is reached without a fling', () => {
  const { onEnd, end } = list(400);
  end.measured({ offset: 0 });
  expect(onEnd).not.toHaveBeenCalled();
});

it('takes the start of a scroll in a browser as the fling', () => {
  const { onEnd, end } = list(400);
  for (const now of [1000, 1100, 1200]) end.moved(now);
  expect(onEnd).toHaveBeenCalledTimes(1);
  end.moved(1600);
  expect(onEnd).toHaveBeenCalledTimes(2);
});
