namespace Zor.World;

/// <summary>The rules of league play-offs: two legs, and one match for the final.</summary>
public sealed class PlayOffFixtureHelper : FixtureHelper
{
    private const int FinalTurn = 2;

    public PlayOffFixtureHelper(Fixture fixture)
        : base(fixture)
    {
        var schedule = Game.GetInstance().g_season.Schedule;
        if (fixture.countryid == Association.UnitedStatesID)
            (playedLegs, totalLegs) = (
                MLSPlayoffs.Instance.GetLegsPlayedFixture(homeClubId, awayClubId),
                MLSPlayoffs.Instance.LegsOfCurrentRound
            );
        else if (fixture.competitiontype == (int)CompetitionType.PromotionPlayoff)
            playedLegs = schedule.GetPromotionPlayoffPlayedLegs(fixture.CompetitionID, homeClubId);
        else
            playedLegs = schedule.GetRelegationPlayoffPlayedLegs(fixture.CompetitionID, awayClubId);
        turnIx = fixture.finalCompetitionFixture || totalLegs == 1 ? FinalTurn : CalcFixtureTurnIx();
    }

    public List<Fixture> playedLegs { get; }

    public int totalLegs { get; } = 2;

    /// <summary>0 and 1 for the legs, 2 for a single match.</summary>
    public int turnIx { get; }

    public bool IsFinal => turnIx == FinalTurn;

    public override bool IsRound2Legs => !IsFinal;

    public override bool IsCupTie => true;

    public override bool ShouldGoToExtraTimeIfTieBreaker => true;

    /// <summary>Only valid in the second leg.</summary>
    public override int GetLegOneHomeScore() => playedLegs[0].homeScore;

    public override int GetLegOneAwayScore() => playedLegs[0].awayScore;

    private int CalcFixtureTurnIx() => playedLegs.IndexOf(fixture) is >= 0 and var place ? place : playedLegs.Count;
}
