namespace Zor.World;

/// <remarks>What the press writes before the user's matches.</remarks>
public static partial class RandomEvent
{
    private const int Stories = 9;
    private const int PlacesBetweenEquals = 5;
    private const int SeasonsOfARivalry = 5;

    /// <summary>Writes a story about the next match. Only some matches are interesting enough, and chance decides too.</summary>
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
        // There is no story before a second leg, because the press has already written about the first.
        if (fixture.IsSecondLeg)
            return null;
        if (Club.AreRivals(user, opponent))
            return fixture.competitiontype == (int)CompetitionType.Friendly || HasNoHistory(user)
                ? null
                : story switch
                {
                    // This story says that a win would make up for the rest of the season, which must therefore be disappointing.
                    0 when Game.clubData(user)!.Disappoints => MessageManager.RandevBigGameRivalsA(fixture),
                    0 or 1 => MessageManager.RandevBigGameRivalsB(fixture),
                    // This story is about a player's passes, so he must be an outfield player who plays often.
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
                // This story is about two clubs that are close in the same table.
                3 when isOneLeague && AreNeighbours(user, opponent) => MessageManager.RandevBigGameGenericB(fixture),
                // This story is only written about great matches, not about two clubs of lower divisions.
                2 or 3 when isOneLeague || fixture.competitiontype == (int)CompetitionType.Continental =>
                    MessageManager.RandevBigGameGenericA(fixture),
                _ => null,
            };
        // A match of two equally good squads is not equal when one club is at the top of the table and the other at its foot.
        if (!Game.clubData(user)!.AreSimilarRatedTeams(opponent) || isOneLeague && PlacesBetween(user, opponent) > PlacesBetweenEquals)
            return null;
        return story switch
        {
            7 => MessageManager.RandevBigGameSimilarA(fixture),
            8 => MessageManager.RandevBigGameSimilarB(fixture),
            _ => null,
        };
    }

    /// <summary>Whether the user has founded the club only lately. Enmities take years, so the press knows none of a young club.</summary>
    private static bool HasNoHistory(short club) =>
        CreateClub.IsClubCreatedClub(club) && Current.NumSeasonsPlayedThisSave < SeasonsOfARivalry;

    private static bool AreNeighbours(short club, short other) => PlacesBetween(club, other) == 1;

    private static int PlacesBetween(short club, short other) =>
        Math.Abs(LeagueList.GetLeaguePosition(club) - LeagueList.GetLeaguePosition(other));
}
