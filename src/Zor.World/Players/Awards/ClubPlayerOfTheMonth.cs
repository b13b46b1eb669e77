namespace Zor.World;

/// <summary>The best of the user's club in the league matches of a month.</summary>
public static class ClubPlayerOfTheMonth
{
    private const int Nominees = 3;
    private const int RequiredGames = 3;

    public static void Calculate()
    {
        if (Game.GetCurrentUserClubID() is not (not 0 and var club))
            return;
        var candidates = Club.GetPlayers(club)
            .playerData.Where(player => player.HasCareerStats)
            .Select(player => (player.Id, player.PrimaryRole, Stats: player.CareerStats.LatestMonthStats.TotalStatsForClubLeague(club, -1)))
            .Where(candidate => candidate.Stats?.TotalAppearances >= RequiredGames)
            .Select(candidate => (candidate.Id, Score: candidate.Stats!.GetAveragePerformance(candidate.PrimaryRole)))
            .OrderByDescending(candidate => candidate.Score)
            .ToList();
        if (candidates.Count < Nominees)
            return;
        Game.playerData(candidates[0].Id).AddAward(AwardType.ClubPlayerMonth, 0, 0, candidates[0].Score);
        MessageManager.ClubPlayerMonth(candidates.Take(Nominees).Select(candidate => candidate.Id));
        if (Messages.FindUnread((int)MessageID.Club_Player_Month) is { } message)
            TasklistManager.CreateTask(TaskType.PlayerMonthAward, true, Constants.INBOX_SCREEN, message.Id);
    }
}
