namespace Zor.World;

/// <remarks>How a season is laid out: a model season names slots and days, and the clubs draw their slots.</remarks>
public partial class ChosenLeague
{
    /// <summary>In some years this league has nineteen clubs, and then uses another model season.</summary>
    public const int TurkishSecondLeague = 96;
    public const int ShortTurkishSeason = 19;
    public const string ShortSeasonSuffix = "-19teams";
    public const int ConferenceLeague = 98;

    /// <summary>The home matches of each club in the league with two conferences, whose clubs do not all meet twice.</summary>
    public const int ConferenceHomeMatches = 17;

    /// <summary>The hour at which its matches begin, on every day of the week.</summary>
    public const int ConferenceKickOff = 15;

    /// <summary>The slots of the model season that belong to either conference, in the order in which clubs take them.</summary>
    public static readonly IReadOnlyList<int> EasternSlots = [4, 0, 9, 3, 6, 2, 10, 12, 15, 11, 26, 8, 1, 13, 14];
    public static readonly IReadOnlyList<int> WesternSlots = [17, 21, 25, 28, 16, 18, 7, 5, 20, 24, 19, 23, 27, 22];

    /// <summary>The running season of a league. It is made when the league is first played, and used again for all later seasons.</summary>
    public static ChosenLeague GetOrCreateChosenLeague(int leagueID)
    {
        var data = Game.GetInstance().g_LeagueData[leagueID];
        var leagues = Game.GetInstance().g_season.Leagues;
        if (leagues.Find(league => league.AssocID == data.AssociationID && league.Division == data.Division) is { } known)
            return known;
        var created = new ChosenLeague(leagueID, data.NumTeams);
        leagues.Add(created);
        return created;
    }

    /// <summary>The model season of a league; null when there is none.</summary>
    public static GenericFixtureTemplate? GetFixtureDataSource(int leagueID)
    {
        string name = LeagueScheduleTools.GetBaseFilename(leagueID, false);
        return GenericFixtureTemplate.Load(leagueID == TurkishSecondLeague ? GetFilenameForTurkishSecondLeague(name, leagueID) : name);
    }

    public static string GetFilenameForTurkishSecondLeague(string filename, int leagueID) =>
        Helpers.GetLeagueFromSeason(leagueID)?.ClubID.Length == ShortTurkishSeason ? filename + ShortSeasonSuffix : filename;

    /// <summary>Puts the matches of a league's new season into the calendar, with room for its play-offs.</summary>
    /// <returns>False for a league without a model season.</returns>
    public static bool InitialiseWithScheduleDatasource(int leagueID)
    {
        var league = GetOrCreateChosenLeague(leagueID);
        if (GetFixtureDataSource(leagueID) is not { } template)
        {
            Debug.LogError($"InitialiseWithScheduleDatasource() No source found for league: {leagueID}");
            return false;
        }
        if (template.LeagueID == ConferenceLeague)
            GenerateMajorLeagueSoccerFixtures(template, [.. league.ClubID]);
        else
            GenerateStandardLeagueFixtures(template, leagueID, [.. league.ClubID]);
        var lastDay = Project(template.Fixtures[^1].Day);
        CreatePromotionPlayoffGames(league.LeagueData, 0, lastDay);
        CreateRelegationPlayoffGames(league.LeagueData, 0, lastDay);
        league.GeneratePredictedLeagueStandings();
        return true;
    }

    public static void GenerateStandardLeagueFixtures(GenericFixtureTemplate template, int leagueID, List<short> clubIDs)
    {
        clubIDs.Shuffle();
        foreach (var match in template.Fixtures)
        {
            var day = Project(match.Day);
            int hour = Schedule.GetCountryKickOffTime(template.AssociationID, day.DayOfWeek);
            Place(template, leagueID, match, day.AddHours(hour), clubIDs);
        }
    }

    public static void GenerateMajorLeagueSoccerFixtures(GenericFixtureTemplate template, List<short> clubIDs)
    {
        short[] slots = GetEastWestConferenceClubIdList(clubIDs);
        foreach (var match in template.Fixtures)
            Place(template, template.LeagueID, match, Project(match.Day.AddHours(ConferenceKickOff)), slots);
    }

    /// <summary>Draws the clubs' slots in the model season: each club takes the next slot of its conference.</summary>
    public static short[] GetEastWestConferenceClubIdList(List<short> clubIDs)
    {
        List<int> eastern = [.. EasternSlots],
            western = [.. WesternSlots];
        var slots = new short[clubIDs.Count];
        clubIDs.Shuffle();
        foreach (short club in clubIDs)
            slots[(Game.clubData(club)!.Conference == 0 ? eastern : western).Pop()] = club;
        return slots;
    }

    private static void Place(GenericFixtureTemplate template, int leagueID, GenericFixture match, DateTime time, IList<short> slots)
    {
        var fixture = new Fixture
        {
            countryid = template.AssociationID,
            competitiontype = (int)CompetitionType.League,
            CompetitionID = leagueID,
            Time = time,
        };
        fixture.SetTeamsAndStadium(slots[match.TeamOneOrdinal], slots[match.TeamTwoOrdinal]);
        Game.GetInstance().g_season.Schedule.AddFixture(fixture, time);
    }

    private static DateTime Project(DateTime date) => Schedule.GetFutureYearDateWithSameDayOfWeek(date, Game.GetInstance().CurrentDate);
}
