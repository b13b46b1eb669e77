namespace Zor.World;

/// <summary>The rules of continental competitions: knockout rounds have two legs, the final has one.</summary>
public sealed class ContinentalFixtureHelper : FixtureHelper
{
    public ContinentalFixtureHelper(Fixture fixture)
        : base(fixture)
    {
        contiComp = Game.GetInstance().g_competitions[fixture.CompetitionID];
        roundData = Competition.IsContinentalSecondLeg(fixture);
    }

    public Competition contiComp { get; }

    public ContinentalSecondLegDetails roundData { get; }

    public override bool IsRound2Legs => IsCupTie && contiComp.Rules.HasTwoLegs && !contiComp.IsFixtureFinal(fixture);

    public override bool IsCupTie => contiComp.GetFixtureCompStage(fixture) != ContinentalCompStatus.GroupStage;

    public override bool ShouldGoToExtraTimeIfTieBreaker => true;

    public override int GetLegOneHomeScore() => roundData.firstLegFix?.homeScore ?? 0;

    public override int GetLegOneAwayScore() => roundData.firstLegFix?.awayScore ?? 0;
}
