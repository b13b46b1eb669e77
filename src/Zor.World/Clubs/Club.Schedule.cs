namespace Zor.World;

/// <remarks>The club's own view of the season's calendar.</remarks>
public partial class Club
{
    /// <summary>The club's match days of this season; the draw of a cup round stays hidden until its day.</summary>
    public List<FixtureScheduleInfo> Schedule => Matches.Select(Entry).ToList();

    /// <summary>The last match of this season that the user's club has played and that stands in this club's calendar.</summary>
    public Fixture? LastFixture => Matches.LastOrDefault(match => match.IsPlayed && match.IsForSpecificTeam(Game.GetCurrentUserClubID()));

    public FixtureScheduleInfo? LastMatchOfSeason => Matches.LastOrDefault() is { } match ? Entry(match) : null;
    public bool NextMatchAgainstRival => IsAgainstRival(FixtureListHelpers.GetNextFixtureForTeam(ID, GameMode.Club));

    public List<FixtureScheduleInfo> GetLastNumberOfPlayedFixtures(int numFixtures) => LastPlayed(numFixtures).ConvertAll(Entry);

    /// <summary>The same matches without their texts.</summary>
    public List<Fixture> LastPlayed(int count) => Matches.Where(match => match.IsPlayed).TakeLast(count).ToList();

    public List<FixtureScheduleInfo> GetPlayedFixturesSince(DateTime dateTime) =>
        Matches.Where(match => match.IsPlayed && match.Time > dateTime).Select(Entry).ToList();

    /// <summary>The minimum date when there is none.</summary>
    public DateTime GetFirstLeagueFixtureDate() => Matches.FirstOrDefault(IsOfLeague)?.Time ?? DateTime.MinValue;

    /// <summary>The minimum date when there is none.</summary>
    public DateTime GetLastLeagueFixtureDate() => Matches.LastOrDefault(IsOfLeague)?.Time ?? DateTime.MinValue;

    /// <summary>Counts how many matches in a row the club has won, and how many it has not lost.</summary>
    public void PostMatch(Matchday.MatchResult result)
    {
        winTally = result == Matchday.MatchResult.Win ? (byte)(winTally + 1) : (byte)0;
        unbeatenTally = result == Matchday.MatchResult.Lose ? (byte)0 : (byte)(unbeatenTally + 1);
    }

    /// <summary>The matches that the club's calendar shows, without their texts; of two matches at one hour only the first.</summary>
    private IEnumerable<Fixture> Matches
    {
        get
        {
            if (Association.GetTopDivision(AssociationID) == null)
                yield break;
            var season = Game.GetInstance().g_season;
            var start = Association.GetSeasonStartDate(AssociationID, season.SeasonID);
            var hour = DateTime.MinValue;
            foreach (var match in season.Schedule.Index.OfTeamBetween(ID, GameMode.Club, start, DateTime.MaxValue))
            {
                if (match.Time != hour && !IsHidden(match))
                    yield return match;
                hour = match.Time;
            }
        }
    }

    private static bool IsOfLeague(Fixture match) => match.competitiontype == (int)CompetitionType.League;

    private bool IsAgainstRival(NextFixtureInfo? match) => match?.fixture.OpponentId(ID) is > 0 and var opponent && AreRivals(ID, opponent);

    private bool IsHidden(Fixture fixture) =>
        fixture is { IsPlayed: false, competitiontype: (int)CompetitionType.Cup }
        && AssociationID != Association.UnitedStatesID
        && IsDrawSecret(fixture);

    private static bool IsDrawSecret(Fixture fixture)
    {
        var game = Game.GetInstance();
        return game.g_season.Cups.Find(cup => cup.CupDataID == fixture.CompetitionID) is { } cup
            && cup.HideCurrentRoundUntil > game.CurrentDate
            && cup.Turn.ElementAtOrDefault(cup.CurrentTurnIx)?.Fixture.Exists(other => other.TeamIDs.SequenceEqual(fixture.TeamIDs))
                == true;
    }

    private FixtureScheduleInfo Entry(Fixture fixture)
    {
        short opponent = fixture.OpponentId(ID);
        bool isFinal = fixture.finalCompetitionFixture && fixture.competitiontype != (int)CompetitionType.League;
        return new FixtureScheduleInfo
        {
            Date = fixture.Time,
            Fixture = fixture,
            CompetitionType = fixture.competitiontype,
            CompetitionName = Helpers.GetCompetitionName(fixture.competitiontype, fixture.CompetitionID),
            CompetitionID = fixture.CompetitionID,
            LocSymbol = isFinal
                ? Translation.GetText("final")
                : $"[{Translation.GetText(fixture.HomeTeamID == ID ? "next-fixture-home" : "next-fixture-away")}]",
            OpponentID = opponent,
            OpponentName = Game.clubData(opponent)?.GetName(false) ?? "",
            HomeScore = fixture.IsPlayed ? fixture.homeScore : (short)0,
            AwayScore = fixture.IsPlayed ? fixture.awayScore : (short)0,
            HomeTeamID = fixture.HomeTeamID,
            AwayTeamID = fixture.AwayTeamID,
            Played = fixture.IsPlayed,
            CountryID = fixture.countryid,
        };
    }
}
