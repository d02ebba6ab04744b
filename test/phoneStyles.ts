import { StyleSheet } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';

type Attribute = true | { process?: (value: unknown) => unknown };

const known: Record<string, Attribute> = jest.requireActual(
  'react-native/Libraries/Components/View/ReactNativeStyleAttributes',
).default;

/** React Navigation gives them to phones, too. */
const OF_LIBRARIES = ['visibility'];

/** What a phone would make nothing of: properties of browsers, colours and shadows that it cannot read. */
function faultsOf(style: object): string[] {
  return Object.entries(style).flatMap(([name, value]) => {
    if (value === undefined || value === null || OF_LIBRARIES.includes(name)) return [];
    const attribute = known[name];
    if (!attribute) return [name];
    if (Number.isNaN(value)) return [`${name}: NaN`];
    if (attribute === true || !attribute.process) return [];
    try {
      return attribute.process(value) === undefined ? [`${name}: ${JSON.stringify(value)}`] : [];
    } catch (error) {
      return [`${name}: ${error}`];
    }
  });
}

/** What a touch finds on Android whatever it says: only boxes let it through to what lies below them, and whole screens. */
function isInTheWay({ type, props }: ReactTestRendererJSON): boolean {
  const through = props.pointerEvents ?? StyleSheet.flatten(props.style)?.pointerEvents ?? 'auto';
  return !/^(View|RNS)/.test(type) && through !== 'auto';
}

export function styleFaults(drawn: ReactTestRendererJSON | string): string[] {
  if (typeof drawn === 'string') return [];
  const style = StyleSheet.flatten(drawn.props.style) ?? {};
  const own = faultsOf(style).map((fault) => `${drawn.type} ${fault}`);
  if (isInTheWay(drawn)) own.push(`${drawn.type} pointerEvents: put it into a box that has them`);
  // phones keep the one side as it was, or change the other, too; browsers do not
  const limit = style.maxHeight ?? style.maxWidth;
  if (style.aspectRatio && style.width && limit) own.push(`${drawn.type} a limit beside width and aspectRatio`);
  return [...own, ...(drawn.children ?? []).flatMap(styleFaults)];
}
