namespace Zor.World;

/// <remarks>What is said before and after the user's match.</remarks>
public partial class Matchday
{
    private const int BoardStatement = 101;
    private const int ClearlyBetterPlaces = 8;
    private const int DaysOfNews = 14;
    private const int HoursOfPreview = 12;

    /// <summary>The morning of a match.</summary>
    /// <returns>Whether the press has a question.</returns>
    public bool BuildUpProcess()
    {
        var fixture = Game.ClubHasUnplayedMatchOnDate();
        CreatePreviewMatchMessageIfMatchToday();
        if (fixture == null)
            return false;
        Shell.Mode = GameMode.Club;
        EventSystemController.TriggerEvents(RandomGameEvent.TriggerPoint.PreMatch);
        return RandomEvent.SendMediaQuestion(RandomEvent.QuestionType.NextFixture, fixture, -1, -1, -1, -1);
    }

    public static void CreatePreviewMatchMessageIfMatchToday()
    {
        if (
            FixtureListHelpers.GetNextFixtureForTeam(Game.GetCurrentUserClubID(), GameMode.Club)?.fixture is { } next
            && next.Time - Game.CurrentDate is { TotalHours: >= 0 and < HoursOfPreview }
        )
            CreatePreviewMatchMessage(next);
    }

    public static void CreatePreviewMatchMessage(Fixture nextFix)
    {
        if (Game.clubData(nextFix.OpponentId(Game.GetCurrentUserClubID())) is { } opponent)
            MessageManager.ScoutNextOpposition(nextFix, opponent.TeamFormation);
    }

    /// <summary>The board speaks up when the table had promised another result.</summary>
    public static void AddFixtureClubMessages(Fixture fixture, DateTime fixturetime)
    {
        if (fixturetime != DateTime.MinValue && (Game.CurrentDate - fixturetime).TotalDays > DaysOfNews)
            return;
        fixture.RestoreFromSQL();
        if (
            fixture.competitiontype != (int)CompetitionType.League
            || Game.CurrentManagedClub.messages.Exists(message => message.Type == BoardStatement)
        )
            return;
        short own = Game.CurrentManagedClubId;
        int place = LeagueList.GetPlayedPosition(own),
            other = LeagueList.GetPlayedPosition(fixture.OpponentId(own));
        // On the first day the table has nothing to say.
        if (place == 0 || other == 0 || Math.Abs(place - other) < ClearlyBetterPlaces)
            return;
        var result = fixture.GetFixtureResultForTeam(own);
        if (place < other && result == Fixture.FixtureResult.Lose)
            MessageManager.BoardUnhappyWithResult(fixture);
        else if (place > other && result == Fixture.FixtureResult.Win)
            MessageManager.BoardHappyWithResult(fixture);
    }

    /// <summary>"w", "l" or "d", and "wp" or "lp" after a shoot-out.</summary>
    /// <param name="homeAway">0 to see it as the home side, 1 as the away side.</param>
    public static string GetMatchOutcome(int homeScore, int awayScore, int homePenScore, int awayPenScore, int homeAway)
    {
        int lead = homeScore - awayScore;
        int shootOut = homePenScore >= 1 || awayPenScore >= 1 ? homePenScore - awayPenScore : 0;
        if (homeAway == 1)
            (lead, shootOut) = (-lead, -shootOut);
        return lead != 0
            ? lead > 0
                ? "w"
                : "l"
            : shootOut > 0
                ? "wp"
                : shootOut < 0
                    ? "lp"
                    : "d";
    }
}
