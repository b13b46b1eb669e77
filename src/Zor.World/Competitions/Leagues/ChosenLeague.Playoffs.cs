namespace Zor.World;

public partial class ChosenLeague
{
    /// <summary>This league ends early, so its promotion play-offs are held later, together with those of other leagues.</summary>
    public const int LateLeague = 67;
    public const int DaysLate = 35;
    private const int PromotionKickOff = 16;

    /// <summary>Adds two ties over two legs, whose clubs are known when the league has ended. The final is added after them.</summary>
    public static void CreatePromotionPlayoffGames(LeagueData leagueData, int numFixturesPerTurn, DateTime fixtureDate)
    {
        if (leagueData.NumPlayoffPromoted != 4)
            return;
        if (leagueData.Id == LateLeague)
            fixtureDate = fixtureDate.AddDays(DaysLate);
        foreach (int days in new[] { 3, 3, 7, 7 })
            AddPlayoff(
                leagueData,
                CompetitionType.PromotionPlayoff,
                numFixturesPerTurn + 1,
                fixtureDate.AddDays(days).AddHours(PromotionKickOff)
            );
    }

    /// <summary>Adds one tie over two legs.</summary>
    public static void CreateRelegationPlayoffGames(LeagueData leagueData, int numfix4turn, DateTime fixdate)
    {
        if (leagueData.NumPlayoffRelegated != 2)
            return;
        AddPlayoff(leagueData, CompetitionType.RelegationPlayoff, numfix4turn + 1, fixdate.AddDays(3).AddHours(20));
        AddPlayoff(leagueData, CompetitionType.RelegationPlayoff, numfix4turn + 1, fixdate.AddDays(7).AddHours(15));
    }

    /// <summary>The clubs from the last place of promotion on, in the order of the table.</summary>
    public static List<short> GetPromotionPlayoffTeams(int leagueId)
    {
        var league = Helpers.GetLeagueFromSeason(leagueId)!;
        return league.Places(league.LeagueData.NumPromoted, league.LeagueData.NumPlayoffPromoted);
    }

    /// <summary>The last club that would be safe and the first that would not.</summary>
    public static List<short> GetRelegationPlayoffTeams(int leagueId)
    {
        var league = Helpers.GetLeagueFromSeason(leagueId)!;
        return league.Places(league.NumClubs - league.LeagueData.NumRelegated, league.LeagueData.NumPlayoffRelegated);
    }

    /// <summary>The winner of the tie in which the home club of this match plays.</summary>
    public static short GetPromotionPlayoffAggWinner(Fixture fixture) =>
        new Fixture2LegHelper(
            Game.GetInstance().g_season.Schedule.GetPromotionPlayoffPlayedLegs(fixture.CompetitionID, fixture.HomeTeamID)[1]
        ).winningClub;

    public static short GetRelegationPlayoffAggLoser(Fixture fixture) =>
        new Fixture2LegHelper(
            Game.GetInstance().g_season.Schedule.GetRelegationPlayoffPlayedLegs(fixture.CompetitionID, fixture.HomeTeamID)[1]
        ).losingClub;

    /// <summary>The clubs from one place of the table on, counted from 1.</summary>
    private List<short> Places(int first, int count) => Enumerable.Range(first - 1, count).Select(GetClubAtPos).ToList();

    private static void AddPlayoff(LeagueData league, CompetitionType type, int round, DateTime time) =>
        Game.GetInstance()
            .g_season.Schedule.AddFixture(
                new Fixture
                {
                    competitiontype = (int)type,
                    countryid = league.AssociationID,
                    CompetitionID = league.Id,
                    dateoffset = round,
                },
                time
            );
}
