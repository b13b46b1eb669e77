global using System.Diagnostics.CodeAnalysis;
global using System.Globalization;
global using Zor.Core;
global using cInstructions = ME.cInstructions;
global using cTactics = ME.cTactics;
global using TacticsRole = ME.TacticsRole;
global using TriggerPoint = Zor.World.RandomGameEvent.TriggerPoint;
