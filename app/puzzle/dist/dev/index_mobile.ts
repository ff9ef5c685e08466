// Source, not a build's output: opens the match-3 for its developers, in VK's phone app.
import { devtodev, meetTester } from './tester.ts';

meetTester();
devtodev()?.tutorialCompleted(1);
await import('../../main.ts');
