namespace Zor.World;

/// <summary>The stages of a continental competition.</summary>
public enum ContinentalCompStatus
{
    NotInitialised = 0,
    Qualifiers = 1,
    PlayOffs = 2,
    GroupStage = 3,
    GroupStageComplete = 4,
    CupStage = 5,
    AwaitingCupDraw = 6,
    AwaitingPlayoffDraw = 7,
    WorldSemiStage = 8,
    InternationalSemiFinal = 9,
    InternationalFinal = 10,
}
