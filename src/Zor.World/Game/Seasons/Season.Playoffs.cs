namespace Zor.World;

/// <remarks>The play-offs of the leagues, once their tables are final.</remarks>
public partial class Season
{
    private const int DaysToFinal = 4;

    /// <summary>Fills the play-offs of a country with their clubs. The club that was placed better plays the second leg at home.</summary>
    public static void ProcessLeaguePlayoffs(int countryID, bool getPastFixtures)
    {
        var season = Game.GetInstance().g_season;
        foreach (var league in Association.GetAllLeagues(countryID).ConvertAll(league => league.LeagueData))
        {
            if (league.NumPlayoffPromoted == 4)
                FillPromotionPlayoffs(season.Schedule, league, getPastFixtures);
            if (league.NumPlayoffRelegated == 2)
                FillRelegationPlayoffs(season.Schedule, league);
        }
        if (!season.CountriesLeaguesComplete.Contains(countryID))
            season.CountriesLeaguesComplete.Add(countryID);
    }

    /// <summary>The first plays the fourth and the second plays the third. The final waits for the winners.</summary>
    private static void FillPromotionPlayoffs(Schedule schedule, LeagueData league, bool getPastFixtures)
    {
        var legs = getPastFixtures
            ? schedule.GetAllPromotionPlayoffUnplayedFixtures(league.Id)
            : schedule.GetPromotionPlayoffUnplayedFixtures(league.Id);
        if (legs.Count != 4)
            return;
        var clubs = ChosenLeague.GetPromotionPlayoffTeams(league.Id);
        clubs.ForEach(club => Game.clubData(club)!.QualifiedForPlayoffs(league.Id));
        legs[0].SetTeamsAndStadium(clubs[0], clubs[3]);
        legs[1].SetTeamsAndStadium(clubs[1], clubs[2]);
        legs[2].SetTeamsAndStadium(clubs[3], clubs[0]);
        legs[3].SetTeamsAndStadium(clubs[2], clubs[1]);
        var final = new Fixture
        {
            countryid = league.AssociationID,
            competitiontype = (int)CompetitionType.PromotionPlayoff,
            CompetitionID = league.Id,
            dateoffset = legs[0].dateoffset + 1,
            finalCompetitionFixture = true,
        };
        var day = legs[0].Time.AddDays(DaysToFinal).AddHours(-legs[0].Time.Hour);
        schedule.AddFixture(final, day.AddHours(day.DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday ? 15 : 20));
        legs.ForEach(schedule.KeepRest);
    }

    private static void FillRelegationPlayoffs(Schedule schedule, LeagueData league)
    {
        var legs = schedule.GetRelegationPlayoffFixturesForLeague(league.Id);
        if (legs.Count != 2)
            return;
        var clubs = ChosenLeague.GetRelegationPlayoffTeams(league.Id);
        legs[0].SetTeamsAndStadium(clubs[0], clubs[1]);
        legs[1].SetTeamsAndStadium(clubs[1], clubs[0]);
        legs.ForEach(schedule.KeepRest);
    }
}
