namespace Zor.World;

/// <remarks>Messages before and after the user's match.</remarks>
public partial class Matchday
{
    private const int BoardStatement = 101;
    private const int ClearlyBetterPlaces = 8;
    private const int DaysOfNews = 14;
    private const int HoursOfPreview = 12;

    /// <summary>Prepares the press, the players and the messages on the morning of a match.</summary>
    /// <returns>Whether the press or a player has a question. After the match an answer would come too late.</returns>
    public bool BuildUpProcess()
    {
        var fixture = Game.ClubHasUnplayedMatchOnDate();
        CreatePreviewMatchMessageIfMatchToday();
        if (fixture == null)
            return false;
        Shell.Mode = GameMode.Club;
        EventSystemController.TriggerEvents(RandomGameEvent.TriggerPoint.PreMatch);
        return RandomEvent.SendMediaQuestion(RandomEvent.QuestionType.NextFixture, fixture, -1, -1, -1, -1)
            || Game.CurrentManagedClub.messages.Exists(letter =>
                letter is { HasResponses: true, Read: false } && letter.Date == Game.CurrentDate
            );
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
            MessageManager.ScoutNextOpposition(nextFix, nextFix.FormationOf(opponent.ID));
    }

    /// <summary>Lets the board comment on a result that is surprising for the places of both clubs in the table.</summary>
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
        if (place == 0 || other == 0 || Math.Abs(place - other) < ClearlyBetterPlaces)
            return;
        var result = fixture.GetFixtureResultForTeam(own);
        if (place < other && result == Fixture.FixtureResult.Lose)
            MessageManager.BoardUnhappyWithResult(fixture);
        else if (place > other && result == Fixture.FixtureResult.Win)
            MessageManager.BoardHappyWithResult(fixture);
    }
}
