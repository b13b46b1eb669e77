namespace ME;

/// <summary>What the number of an instruction stands for.</summary>
public static class InstructionValues
{
    public const byte TacklingStyleNormal = 3;
    public const byte TacklingStyleHard = 4;
    public const byte TacklingStyleAggressive = 5;

    public const byte WidthNarrow = 1;
    public const byte WidthNormal = 2;
    public const byte WidthWide = 3;

    public const byte MentalityVeryDef = 1;
    public const byte MentalityDef = 2;
    public const byte MentalityNormal = 3;
    public const byte MentalityAtt = 4;
    public const byte MentalityVeryAtt = 5;

    public const byte PassingStyleShort = 1;
    public const byte PassingStyleMixed = 2;
    public const byte PassingStyleDirect = 3;
    public const byte PassingStyleLongBall = 4;

    public const byte AttackingStyleMixed = 1;
    public const byte AttackingStyleBothFlanks = 2;
    public const byte AttackingStyleLeftFlank = 3;
    public const byte AttackingStyleRightFlank = 4;
    public const byte AttackingStyleMiddle = 5;

    public const byte TempoSlow = 1;
    public const byte TempoNormal = 2;
    public const byte TempoFast = 3;

    public const byte WorkrateLow = 1;
    public const byte WorkrateNormal = 2;
    public const byte WorkrateHigh = 3;

    public const byte FormationFluidityLow = 1;
    public const byte FormationFluidityNormal = 2;
    public const byte FormationFluidityHigh = 3;

    public const byte PressingOwnArea = 1;
    public const byte PressingOwnHalf = 2;
    public const byte PressingAllOver = 3;

    public const byte ForwardsMixed = 1;
    public const byte ForwardsWorkIntoBox = 2;
    public const byte ForwardsShootOnSight = 3;

    public const byte MidfieldersMixed = 1;
    public const byte MidfieldersThroughBalls = 2;
    public const byte MidfieldersRunAtDefence = 3;

    public const byte BuildUpPlaySlow = 1;
    public const byte BuildUpPlayNormal = 2;
    public const byte BuildUpPlayFast = 3;

    public const byte WingersMixed = 1;
    public const byte WingersOverlappingRuns = 2;
    public const byte WingersEarlyCrosses = 3;
    public const byte WingersWorkIntoBox = 4;

    public const byte BacklineDeep = 1;
    public const byte BacklineNormal = 2;
    public const byte BacklineVeryHigh = 3;

    public const byte CreativityDisciplined = 1;
    public const byte CreativityNormal = 2;
    public const byte CreativityAdventurous = 3;

    public const byte TimeWastingLow = 1;
    public const byte TimeWastingMedium = 2;
    public const byte TimeWastingHigh = 3;
}
