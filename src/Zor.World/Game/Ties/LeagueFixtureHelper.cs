namespace Zor.World;

/// <summary>The rules of leagues and friendlies: a match may end in a draw.</summary>
public sealed class LeagueFixtureHelper(Fixture fixture) : FixtureHelper(fixture)
{
    public override bool IsRound2Legs => false;

    public override bool IsCupTie => false;

    public override bool ShouldGoToExtraTimeIfTieBreaker => false;

    public override int GetLegOneHomeScore() => 0;

    public override int GetLegOneAwayScore() => 0;
}
