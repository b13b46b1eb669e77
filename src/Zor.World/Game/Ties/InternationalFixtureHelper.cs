namespace Zor.World;

/// <summary>The rules of tournaments of national teams: a match may end in a draw only in the groups.</summary>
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
