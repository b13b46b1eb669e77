namespace Zor.World;

/// <remarks>What the values of instructions mean.</remarks>
public static partial class Tactics
{
    public const byte TacklingStyleNormal = ME.InstructionValues.TacklingStyleNormal;
    public const byte TacklingStyleHard = ME.InstructionValues.TacklingStyleHard;
    public const byte TacklingStyleAggressive = ME.InstructionValues.TacklingStyleAggressive;

    public const byte WidthNarrow = ME.InstructionValues.WidthNarrow;
    public const byte WidthNormal = ME.InstructionValues.WidthNormal;
    public const byte WidthWide = ME.InstructionValues.WidthWide;

    public const byte MentalityVeryDef = ME.InstructionValues.MentalityVeryDef;
    public const byte MentalityDef = ME.InstructionValues.MentalityDef;
    public const byte MentalityNormal = ME.InstructionValues.MentalityNormal;
    public const byte MentalityAtt = ME.InstructionValues.MentalityAtt;
    public const byte MentalityVeryAtt = ME.InstructionValues.MentalityVeryAtt;

    public const byte PassingStyleShort = ME.InstructionValues.PassingStyleShort;
    public const byte PassingStyleMixed = ME.InstructionValues.PassingStyleMixed;
    public const byte PassingStyleDirect = ME.InstructionValues.PassingStyleDirect;
    public const byte PassingStyleLongBall = ME.InstructionValues.PassingStyleLongBall;

    public const byte AttackingStyleMixed = ME.InstructionValues.AttackingStyleMixed;
    public const byte AttackingStyleBothFlanks = ME.InstructionValues.AttackingStyleBothFlanks;
    public const byte AttackingStyleLeftFlank = ME.InstructionValues.AttackingStyleLeftFlank;
    public const byte AttackingStyleRightFlank = ME.InstructionValues.AttackingStyleRightFlank;
    public const byte AttackingStyleMiddle = ME.InstructionValues.AttackingStyleMiddle;

    public const byte TempoSlow = ME.InstructionValues.TempoSlow;
    public const byte TempoNormal = ME.InstructionValues.TempoNormal;
    public const byte TempoFast = ME.InstructionValues.TempoFast;

    public const byte WorkrateLow = ME.InstructionValues.WorkrateLow;
    public const byte WorkrateNormal = ME.InstructionValues.WorkrateNormal;
    public const byte WorkrateHigh = ME.InstructionValues.WorkrateHigh;

    public const byte FormationFluidityNormal = ME.InstructionValues.FormationFluidityNormal;

    public const byte PressingOwnArea = ME.InstructionValues.PressingOwnArea;
    public const byte PressingOwnHalf = ME.InstructionValues.PressingOwnHalf;
    public const byte PressingAllOver = ME.InstructionValues.PressingAllOver;

    public const byte ForwardsMixed = ME.InstructionValues.ForwardsMixed;
    public const byte ForwardsWorkIntoBox = ME.InstructionValues.ForwardsWorkIntoBox;
    public const byte ForwardsShootOnSight = ME.InstructionValues.ForwardsShootOnSight;

    public const byte MidfieldersMixed = ME.InstructionValues.MidfieldersMixed;
    public const byte MidfieldersThroughBalls = ME.InstructionValues.MidfieldersThroughBalls;
    public const byte MidfieldersRunAtDefence = ME.InstructionValues.MidfieldersRunAtDefence;

    public const byte BuildUpPlayNormal = ME.InstructionValues.BuildUpPlayNormal;

    public const byte CounterAttackOn = 2;

    public const byte WingersMixed = ME.InstructionValues.WingersMixed;
    public const byte WingersOverlappingRuns = ME.InstructionValues.WingersOverlappingRuns;
    public const byte WingersEarlyCrosses = ME.InstructionValues.WingersEarlyCrosses;
    public const byte WingersWorkIntoBox = ME.InstructionValues.WingersWorkIntoBox;

    public const byte BacklineDeep = ME.InstructionValues.BacklineDeep;
    public const byte BacklineNormal = ME.InstructionValues.BacklineNormal;
    public const byte BacklineVeryHigh = ME.InstructionValues.BacklineVeryHigh;

    public const byte CreativityDisciplined = ME.InstructionValues.CreativityDisciplined;
    public const byte CreativityNormal = ME.InstructionValues.CreativityNormal;
    public const byte CreativityAdventurous = ME.InstructionValues.CreativityAdventurous;

    public const byte SweeperKeeperOn = 1;

    public const byte TimeWastingMedium = ME.InstructionValues.TimeWastingMedium;
}
