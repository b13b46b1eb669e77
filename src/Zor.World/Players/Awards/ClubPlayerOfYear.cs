namespace Zor.World;

/// <summary>
/// The best of the user's club in a season. Players with more goals or clean sheets than their role demands get extra points.
/// </summary>
public static class ClubPlayerOfYear
{
    private const int Nominees = 3;
    private const double RequiredShare = .66;
    private const double StrikersShare = .75;
    private const int GoalsOfAMidfielder = 10;

    /// <param name="leagueOnly">Whether a candidate's share of matches is measured by league matches alone, not by all.</param>
    public static void Calculate(bool leagueOnly)
    {
        if (Game.GetCurrentUserClubID() is not (not 0 and var id))
            return;
        var club = Game.clubData(id)!;
        int games = leagueOnly ? club.NumberOfLeagueGamesPlayed : club.NumberOfGamesPlayedThisSeason;
        int[] best =
        [
            .. club
                .squad.playerData.Where(player => player.HasCareerStats)
                .Select(player => (Player: player, Stats: player.CareerStats.GetCurrentSeasonStatsForClub(id)))
                .Where(candidate => candidate.Stats.TotalAppearances >= RequiredShare * games && candidate.Stats.TotalAppearances > 0)
                .OrderByDescending(candidate =>
                    candidate.Stats.GetAveragePerformance(candidate.Player.PrimaryRole)
                    + Bonus(candidate.Player.PrimaryRole, candidate.Stats, games)
                )
                .Select(candidate => candidate.Player.Id),
        ];
        if (best.Length == 0)
            return;
        Game.playerData(best[0]).AddAward(AwardType.ClubPlayerYear, 0, 0, 0);
        if (best.Length > Nominees)
            MessageManager.ClubPlayerYear(best.Take(Nominees));
        Game.CurrentUserClub!.PlayerOfTheYearId = best[0];
    }

    private static int Bonus(ePlayerPosition role, StatContainer stats, int games)
    {
        int goals = stats.GetStat(StatType.Goal);
        return role switch
        {
            ePlayerPosition.Goalkeeper when stats.GetStat(StatType.CleanSheets) > games / 2 => 2,
            ePlayerPosition.Midfielder when goals > GoalsOfAMidfielder => 2,
            ePlayerPosition.Attacker when goals > StrikersShare * games => 3,
            ePlayerPosition.Attacker when goals > games / 2 => 2,
            _ => 0,
        };
    }
}
