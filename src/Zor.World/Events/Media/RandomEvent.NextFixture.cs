namespace Zor.World;

/// <remarks>What the press writes before the user's matches.</remarks>
public static partial class RandomEvent
{
    private const int Stories = 9;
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
        if (Club.AreRivals(user, opponent))
            return fixture.competitiontype == (int)CompetitionType.Friendly || HasNoHistory(user)
                ? null
                : story switch
                {
                    0 => MessageManager.RandevBigGameRivalsA(fixture),
                    1 => MessageManager.RandevBigGameRivalsB(fixture),
                    4 or 5 when player != -1 => MessageManager.RandevBigGameRivalsD(fixture, player),
                    _ => null,
                };
        if (fixture.competitiontype is not ((int)CompetitionType.Cup or (int)CompetitionType.Continental))
            return null;
        if (Club.IsKeyGame(user, opponent))
            return story switch
            {
                2 => MessageManager.RandevBigGameGenericA(fixture),
                3 => MessageManager.RandevBigGameGenericB(fixture),
                _ => null,
            };
        if (!Game.clubData(user)!.AreSimilarRatedTeams(opponent))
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
}
