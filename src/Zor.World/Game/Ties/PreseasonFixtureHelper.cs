namespace Zor.World;

/// <summary>The rules of tournaments before the season: only the final needs a winner.</summary>
public sealed class PreseasonFixtureHelper(Fixture fixture) : FixtureHelper(fixture)
{
    public override bool IsRound2Legs => false;

    public override bool IsCupTie => fixture.finalCompetitionFixture;

    public override bool ShouldGoToExtraTimeIfTieBreaker => fixture.finalCompetitionFixture;

    public override int GetLegOneHomeScore() => 0;

    public override int GetLegOneAwayScore() => 0;
}
