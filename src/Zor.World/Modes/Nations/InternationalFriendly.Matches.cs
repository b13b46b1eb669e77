namespace Zor.World;

/// <remarks>Who meets whom, and when the players leave their clubs for it.</remarks>
public static partial class InternationalFriendly
{
    private static Game Game => World.Game.GetInstance();

    /// <summary>Lays out the friendlies of the season that begins; the calendar has dropped last season's.</summary>
    public static void AutoCreateInternationalFriendlies()
    {
        var schedule = Game.g_season.Schedule;
        schedule.RemovePlayedFriendliesOfNationalTeams();
        foreach (var date in GetAutoFriendlyPossibleDates(MatchDatesAhead(), Game.CurrentDate))
        {
            var teams = Game.g_InternationalTeam.Values.Select(team => team.AssociationID).ToList();
            teams.Shuffle();
            foreach (short[] pair in teams.Chunk(2).Where(pair => pair.Length == 2))
            {
                var match = new Fixture
                {
                    MatchType = (int)GameMode.International,
                    competitiontype = (int)CompetitionType.InternationalFriendly,
                    CompetitionID = -1,
                    countryid = pair[0],
                    stadiumid = StadiumData.LargestOf(pair[0]),
                    Time = date,
                };
                match.SetTeams(pair[0], pair[1]);
                schedule.AddFixture(match, date);
            }
        }
    }

    /// <summary>Runs each morning and evening. A team whose squad is fixed has named it already.</summary>
    public static void ProcessDaily()
    {
        foreach (var match in GetFriendliesInXDays(DaysBeforeFriendlyForSquadSelection))
        foreach (var team in TeamsOf(match))
        {
            if (!team.IsSquadSelectionLocked)
                team.NameSquad();
            team.SquadSelectionLockedEnd = match.Time.AddDays(1);
        }
        foreach (var match in GetFriendliesInXDays(InternationalConfig.NumDaysBeforeOnInternationalDuty))
        foreach (var team in TeamsOf(match))
            team.InternationalDutyEnd = match.Time.Date.AddDays(2);
    }

    private static IEnumerable<Fixture> GetFriendliesInXDays(int days) =>
        Game
            .g_season.Schedule.getFixtureSetsForDateDay(Game.CurrentDate.AddDays(days))
            .SelectMany(set => set.Fixtures)
            .Where(match => match.competitiontype == (int)CompetitionType.InternationalFriendly);

    private static InternationalTeam[] TeamsOf(Fixture match) => [match.HomeInternationalTeam!, match.AwayInternationalTeam!];
}
