import type { Names } from './names';

export interface MilestoneGroup {
  id: number;
  /** The English name, by which the milestone screens find a group. */
  milestone: string;
  language: Names;
  /** The activities' flag for the group, spelt as the server does. */
  name: `milestone_${string}` | `milestones_${string}`;
}

const group = (id: number, name: MilestoneGroup['name'], en: string, es: string): MilestoneGroup => ({
  id,
  milestone: en,
  language: { en, es },
  name,
});

export const _wl_milestones: readonly MilestoneGroup[] = [
  group(1, 'milestone_headControl', 'Head Control', 'Control de Cabeza'),
  group(2, 'milestone_grasping', 'Grasping', 'Agarre de Objetos'),
  group(3, 'milestone_balanceCoordination', 'Balance & Coordination', 'Coordinación & Equilibrio'),
  group(4, 'milestone_rollingOver', 'Rolling Over', 'Dar la Vuelta'),
  group(5, 'milestone_sitting', 'Sitting', 'Sentarse'),
  group(6, 'milestone_crawling', 'Crawling', 'Gatear'),
  group(7, 'milestone_standing', 'Standing', 'Pararse'),
  group(8, 'milestone_walking', 'Walking', 'Caminar'),
  group(9, 'milestone_climbing', 'Climbing & Stair Climbing', 'Escalar & Subir Escaleras'),
  group(10, 'milestone_jumping', 'Jumping & Squatting', 'Saltar & Ponerse de Cuclillas'),
  group(11, 'milestone_throwing', 'Throwing & Catching', 'Lanzar & Atrapar'),
  group(12, 'milestone_running', 'Running', 'Correr'),
  group(13, 'milestone_sorting', 'Sorting & Matching', 'Clasificar & Emparejar'),
  group(14, 'milestone_drawing', 'Drawing, Painting & Coloring', 'Dibujar, Pintar & Colorear'),
  group(15, 'milestone_bodyParts', 'Learning Body Parts', 'Aprender Partes del cuerpo'),
  group(16, 'milestone_shapeColors', 'Learning Shapes & Colors', 'Aprender Formas & Colores'),
  group(17, 'milestone_objectPermanence', 'Object Permanence', 'Permanencia del Objeto'),
  group(18, 'milestone_emptying', 'Emptying & Filling Up', 'Vaciar y Llenar'),
  group(19, 'milestone_spatialAwareness', 'Spatial Awareness & Causality', 'Ubicación Espacial & Causalidad'),
  group(20, 'milestones_selfReguation', 'Self-Regulation', 'Autorregulación'),
  group(21, 'milestones_selfDefinition', 'Self-Definition', 'Autodefinición'),
  group(22, 'milestones_associativePlay', 'Associative Play', 'Juego Asociativo'),
  group(23, 'milestones_memory', 'Memory', 'Memoria'),
  group(24, 'milestones_numberSense', 'Number Sense & Patterns', 'Sentido Numérico & Patrones'),
  group(25, 'milestones_solvingProblems', 'Problem Solving', 'Resolución de Problemas'),
  group(26, 'milestones_causeEffect', 'Cause & Effect', 'Causa & Efecto'),
  group(27, 'milestones_scientificInquire', 'Scientific Inquiry', 'Interés Científico'),
  group(28, 'milestones_propioception', 'Proprioception & Body Awareness', 'Propiocepción & Conciencia Corporal'),
  group(29, 'milestones_kickingBall', 'Kicking', 'Patear'),
  group(30, 'milestones_cutting', 'Cutting', 'Cortar'),
  group(31, 'milestones_fingerDexterity', 'Finger Dexterity', 'Destreza Digital'),
  group(32, 'milestones_stringing', 'Threading', 'Enhebrar'),
  group(33, 'milestones_chores', 'Chores & Responsibility', 'Tareas & Responsabilidades'),
  group(34, 'milestones_dressing', 'Dressing & Undressing', 'Vestirse & Desvestirse'),
  group(35, 'milestones_symbolicThinking', 'Symbolic Thinking', 'Pensamiento Simbólico'),
];
