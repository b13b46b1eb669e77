namespace Zor.World.Tests;

/// <summary>Who wins the prizes of months and seasons, and when the user hears of it.</summary>
[Collection(ProcessWide.Name)]
public sealed class AwardTests : IClassFixture<FewCountries>
{
    private readonly Game game = FewCountries.NewCareer();

    public AwardTests(FewCountries world) => Assert.NotNull(world);

    private PlayerAwardTbl Awards => game.sqLiteService.playerAwardTbl;

    private ManagedClub User => game.CurrentManagedClub;

    [Fact]
    public void EveryLeagueHasItsMonthAndItsSeason()
    {
        var run = new ContinueRun(game);
        run.To(new DateTime(2023, 11, 1, 1, 0, 0));
        foreach (var league in game.g_season.Leagues)
        {
            var team = league.GetTeamOfTheMonthAwards("2023/2024", 10);
            Assert.Equal(11, team.Select(player => player.playerId).Distinct().Count());
            Assert.All(team.CountBy(player => player.clubId), club => Assert.InRange(club.Value, 1, 4));
            Assert.All(team, player => Assert.False(Game.playerData(player.playerId).IsRetired));
            var best = Awards
                .GetLeagueMonthAwards(league.LeagueDataID, (int)CompetitionType.League, "2023/2024", 10)
                .FindType(AwardType.LeaguePlayerMonth)!;
            Assert.Contains(team, player => player.playerId == best.playerId);
        }
        Assert.All(
            game.g_PlayerData.Values.Where(player => player.HasCareerStats),
            player => Assert.Empty(player.CareerStats.LatestMonthStats.AllStats)
        );
        Assert.Equal(
            [MessageID.Club_Player_Month, MessageID.League_Team_Month, MessageID.League_Player_Month],
            User.messages.FindAll(message => message.FilterType == MessageFilterType.Award && message.Date.Month == 11)
                .ConvertAll(message => message.TemplateID)
        );
        Assert.Contains(game.App.g_taskListManager.Tasklist, task => task is { Type: TaskType.PlayerMonthAward, OptionalData: >= 0 });

        run.To(new DateTime(2024, 6, 9));
        Assert.All(game.g_season.Leagues, league => Assert.Equal(11, league.GetTeamOfTheYearAwards("2023/2024").Count));
        // Players of leagues with play-offs may have scored after the award was given.
        int top = Game.CurrentUserClubData!.LeagueID;
        int most = game.g_PlayerData.Values.Where(player => player.HasCareerStats).Max(Goals);
        Assert.Equal(
            most,
            Goals(Game.playerData(Assert.Single(Awards.GetLeagueSeasonAward(AwardType.LeagueGoldenBoot, "2023/2024", top)).playerid))
        );
        Assert.Equal(Assert.Single(Awards.GetSeasonAward(AwardType.ClubPlayerYear, "2023/2024")).playerid, User.PlayerOfTheYearId);
        Assert.Equal(User.ClubID, Game.playerData(User.PlayerOfTheYearId).ClubId);

        int Goals(PlayerData player) => player.CareerStats.CurrentLeagueStats(top)?.GetStat(StatType.Goal) ?? 0;
    }

    /// <summary>
    /// The winners are chosen in June and announced in September; from October on only they are kept, without the other nominees.
    /// </summary>
    [Fact]
    public void TheBestOfTheWorldWaitForTheirNight()
    {
        var run = new ContinueRun(game);
        run.To(new DateTime(2024, 6, 11));
        var best = Awards.LastSeasonsAwardWinners("2023/2024");
        Assert.Equal(6, best.Select(winner => winner.playerid).Distinct().Count());
        Assert.Equal([false, false, false, true, true, true], best.Select(winner => Game.playerData(winner.playerid).IsGoalKeeper));
        var winner = Game.playerData(best[0].playerid);
        Assert.DoesNotContain(winner.GetCurrentSeasonAwards("2023/2024"), award => award.awardType == AwardType.WorldPlayerYear);
        run.To(new DateTime(2024, 9, 15));
        Assert.Empty(Told());
        run.To(new DateTime(2024, 9, 17));
        Assert.Equal(best.ConvertAll(one => one.playerid), Told());
        run.To(new DateTime(2024, 10, 22));
        Assert.Equal([best[0].playerid, best[3].playerid], Awards.LastSeasonsAwardWinners("2023/2024").ConvertAll(one => one.playerid));
        Assert.Contains(winner.GetCurrentSeasonAwards("2023/2024"), award => award.awardType == AwardType.WorldPlayerYear);

        List<int> Told() =>
            [
                .. User
                    .newsMessages.Where(message => message.TemplateID is MessageID.World_Player_Year or MessageID.World_Goalkeeper_Year)
                    .SelectMany(message => message.Players)
                    .Select(player => player.PlayerId),
            ];
    }

    [Fact]
    public void TheListsHoldTheBestOfTheirAge()
    {
        new ContinueRun(game).To(new DateTime(2024, 3, 29));
        var stars = Awards.GetSeasonAward(AwardType.Goal50, "2023/2024");
        Assert.InRange(stars.Count, 50, 120);
        Assert.Equal(stars.Count, stars.Select(star => star.playerid).Distinct().Count());
        var boys = Awards.GetSeasonAward(AwardType.ZoZeU19, "2023/2024").ConvertAll(boy => Game.playerData(boy.playerid));
        Assert.Equal(50, boys.Count);
        Assert.All(boys, boy => Assert.InRange(boy.DateOfBirth, new DateTime(2005, 1, 1), game.CurrentDate));
        Assert.Equal(boys.Select(boy => boy.GetRating()).OrderDescending(), boys.Select(boy => boy.GetRating()));
    }
}
