namespace Zor.World;

/// <summary>The rules of domestic cups. Each round has its own number of legs, and may or may not have extra time.</summary>
public sealed class CupFixtureHelper : FixtureHelper
{
    public CupFixtureHelper(Fixture fixture)
        : base(fixture)
    {
        cup =
            Cup.GetCupFromCompID(fixture.CompetitionID)
            ?? throw new InvalidOperationException($"Cup {fixture.CompetitionID} is not being played.");
        fixTurnIx = Cup.GetTurnIxFromCupFixture(cup, fixture);
        fixRoundNum = Cup.GetRoundNumFromTurnIx(cup, fixTurnIx);
    }

    public Cup cup { get; }

    /// <summary>The number of the match's leg, counted through all rounds.</summary>
    public byte fixTurnIx { get; }

    public byte fixRoundNum { get; }

    public override bool IsRound2Legs => Cup.IsRoundMultiLegged(cup, fixRoundNum);

    public override bool IsCupTie => true;

    public override bool ShouldGoToExtraTimeIfTieBreaker => Cup.DoesRoundHaveExtraTime(cup, fixRoundNum);

    public override int GetLegOneHomeScore() => fixture.leg1Score[0];

    public override int GetLegOneAwayScore() => fixture.leg1Score[1];
}
