namespace Zor.World;

/// <summary>Tournaments of national teams: draws stand in the groups alone.</summary>
public sealed class InternationalFixtureHelper(Fixture fixture) : FixtureHelper(fixture)
{
    private const string GroupStage = "group-stage";

    public override bool IsTieBreakerRequired => fixture.StageName != GroupStage;

    public override bool IsRound2Legs => false;

    public override bool IsCupTie => true;

    public override bool ShouldGoToExtraTimeIfTieBreaker => true;

    public override int GetLegOneHomeScore() => fixture.leg1Score[0];

    public override int GetLegOneAwayScore() => fixture.leg1Score[1];
}
