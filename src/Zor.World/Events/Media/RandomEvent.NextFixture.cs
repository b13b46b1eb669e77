namespace Zor.World;

/// <remarks>Before the user's matches.</remarks>
public static partial class RandomEvent
{
    private const int Stories = 9;
    private const int PlacesBetweenEquals = 5;

    /// <summary>Only some matches are worth a story, and not every time.</summary>
    private static bool AskAboutNextFixture(Fixture fixture)
    {
        int player = Current.CurrentManagedClub.GetUnderPerformingPlayer() is { } players
            ? players[Current.Random.GetRand(players.Count)]
            : -1;
        if (Write(fixture, Current.Random.GetRand(Stories), player) is not { } message)
            return false;
        TasklistManager.CreateTask(TaskType.MediaQuestion, true, Constants.INBOX_SCREEN, message.Id);
        return true;
    }

    private static Message? Write(Fixture fixture, int story, int player)
    {
        short user = Game.GetCurrentUserClubID();
        short opponent = fixture.OpponentId(user);
        // The story was told before the first leg, and now one side leads.
        if (fixture.IsSecondLeg)
            return null;
        if (Club.AreRivals(user, opponent))
            return fixture.competitiontype == (int)CompetitionType.Friendly
                ? null
                : story switch
                {
                    // Only of a season that disappoints there is something to forgive.
                    0 when Game.clubData(user)!.Disappoints => MessageManager.RandevBigGameRivalsA(fixture),
                    0 or 1 => MessageManager.RandevBigGameRivalsB(fixture),
                    // Nobody counts the passes of a goalkeeper, or of a man who seldom plays.
                    4
                    or 5
                        when player != -1
                            && Game.playerData(player) is { IsGoalKeeper: false } man
                            && new Moment { Player = man } is { IsRegular: true, HasJustHadHisMatch: true } =>
                        MessageManager.RandevBigGameRivalsD(fixture, player),
                    _ => null,
                };
        if (fixture.competitiontype is not ((int)CompetitionType.Cup or (int)CompetitionType.Continental))
            return null;
        bool isOneLeague = Club.GetLeagueDataId(user) == Club.GetLeagueDataId(opponent);
        if (Club.IsKeyGame(user, opponent))
            return story switch
            {
                // Neighbours in one table are another story than two clubs that do equally well in theirs.
                3 when isOneLeague && AreNeighbours(user, opponent) => MessageManager.RandevBigGameGenericB(fixture),
                // Nobody sends a poet to see a club of the second division.
                2 or 3 when isOneLeague || fixture.competitiontype == (int)CompetitionType.Continental =>
                    MessageManager.RandevBigGameGenericA(fixture),
                _ => null,
            };
        // Equal squads are no equal match while one of them is at the top of the table and the other at its foot.
        if (!Game.clubData(user)!.AreSimilarRatedTeams(opponent) || isOneLeague && PlacesBetween(user, opponent) > PlacesBetweenEquals)
            return null;
        return story switch
        {
            7 => MessageManager.RandevBigGameSimilarA(fixture),
            8 => MessageManager.RandevBigGameSimilarB(fixture),
            _ => null,
        };
    }

    private static bool AreNeighbours(short club, short other) => PlacesBetween(club, other) == 1;

    private static int PlacesBetween(short club, short other) =>
        Math.Abs(LeagueList.GetLeaguePosition(club) - LeagueList.GetLeaguePosition(other));
}
