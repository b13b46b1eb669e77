namespace Zor.World;

/// <remarks>How important a match is, and who has won a tie.</remarks>
public partial class Fixture
{
    private const int MatchesThatTell = 14;
    private const int CloseInPoints = 6;
    private const int LastClubs = 9;

    public FixtureHelper GetFixtureHelper() => FixtureHelperFactory.GetFixtureHelper(this);

    /// <summary>
    /// Whether the home club of this second leg wins the tie. If the tie is level and had no shoot-out, the user's club wins.
    /// </summary>
    public bool IsHomeAggregateScoreSecondLegWinner()
    {
        var tie = new Fixture2LegHelper(this);
        if (!tie.penaltiesRequired)
            return tie.awayInLeg1Aggregate > tie.homeInLeg1Aggregate;
        return homePenalty > 0 || awayPenalty > 0 ? homePenalty > awayPenalty : Game.IsUserClub(HomeTeamID);
    }

    /// <summary>Whether two clubs play for a trophy in this match alone. Nobody calls it a final.</summary>
    public bool IsSuperCup =>
        (CompetitionType)competitiontype switch
        {
            CompetitionType.Cup => CupData.GetCupData(CompetitionID)?.IsSuperCup == true,
            CompetitionType.Continental => Game.GetInstance().g_competitions.GetValueOrDefault(CompetitionID)?.NumClubs == 2,
            _ => false,
        };

    /// <summary>Whether a match is a late round of a cup, between neighbours in the table late in the season, or between rivals.</summary>
    public static bool IsBigMatch(Fixture fixture) => IsBigInCompetition(fixture) || Club.AreRivals(fixture.HomeTeamID, fixture.AwayTeamID);

    private static bool IsBigInCompetition(Fixture fixture)
    {
        var game = Game.GetInstance();
        switch ((CompetitionType)fixture.competitiontype)
        {
            case CompetitionType.League:
                return Helpers.GetLeagueFromSeason(fixture.CompetitionID) is { } league && AreClose(league, fixture);
            case CompetitionType.Continental:
                return game.g_competitions[fixture.CompetitionID]
                    is { Status: ContinentalCompStatus.CupStage, Cup.InCup.Count: < LastClubs };
            case CompetitionType.Cup:
                return fixture.countryid == Association.UnitedStatesID
                    || game.g_season.GetCupFromID(fixture.CompetitionID) is { InCup.Count: < LastClubs };
            default:
                return false;
        }
    }

    private static bool AreClose(ChosenLeague league, Fixture fixture)
    {
        int home = league.GetClubIDIndex(fixture.HomeTeamID),
            away = league.GetClubIDIndex(fixture.AwayTeamID);
        return home >= 0
            && away >= 0
            && Math.Max(league.GamesPld[home], league.GamesPld[away]) > MatchesThatTell
            && Math.Abs(league.Figures(home).Points - league.Figures(away).Points) < CloseInPoints;
    }
}
