using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>A career whose history is as long as after many seasons. The seasons themselves would take minutes to play.</summary>
internal static class LongCareer
{
    /// <summary>How many entries a season of all European leagues adds to the history.</summary>
    private const int MovesOfSeason = 7_000,
        AwardsOfSeason = 5_500;

    /// <summary>A day in autumn of the last season.</summary>
    private static readonly DateTime Today = new(2023, 11, 4);

    public static CareerRun Open(int seasons)
    {
        var run = new CareerRun(WorldLoader.Load(), new CareerPlan("ENG", 0, 7, ""));
        run.To(Today);
        Fill(run.Game, seasons);
        return run;
    }

    private static void Fill(Game game, int seasons)
    {
        var season = game.g_season;
        string running = season.SeasonID;
        int year = Season.GetStartYear(running);
        var ids = Enumerable.Range(1, seasons - 1).Select(ago => $"{year - ago}/{year - ago + 1}").Reverse().ToList();
        season.seasonIdStringManager.seasonIdIndex.InsertRange(0, ids);
        var players = game.g_PlayerData.Values.Where(player => player.HasClub).ToList();
        foreach (var (number, id) in ids.Index())
        {
            season.SeasonID = id;
            SQLiteService.Current.careerTbl.Add(players.Select(player => (player.Id, Line(player))));
            SQLiteService.Current.AddHistory([
                .. Enumerable.Range(0, MovesOfSeason).Select(move => Move(players, number * MovesOfSeason + move, id)),
            ]);
            for (int award = 0; award < AwardsOfSeason; award++)
                SQLiteService.Current.playerAwardTbl.AddMonthAward(
                    players[award * 3 % players.Count].Id,
                    8,
                    AwardType.LeagueTeamMonth,
                    award % 12 + 1,
                    (int)CompetitionType.League,
                    Club.GetLeagueDataId(players[award * 3 % players.Count].ClubId)
                );
            for (int month = 0; month < 12; month++)
                SQLiteService.Current.clubMonthTbl.Add(
                    new ClubMonthRec
                    {
                        ClubId = Game.GetCurrentUserClubID(),
                        SeasonId = id,
                        Date = new DateTime(Season.GetStartYear(id), 7, 1).AddMonths(month),
                        GateReceipts = 1_000_000,
                    }
                );
        }
        season.SeasonID = running;
    }

    private static StatContainer Line(PlayerData player)
    {
        var line = new StatContainer
        {
            ClubId = player.ClubId,
            CompetitionStatsInfo = new CompetitionStatsInfo { Type = CompetitionType.League, Id = Club.GetLeagueDataId(player.ClubId) },
        };
        (line[StatType.Appearances], line[StatType.Goal]) = (30, 5);
        return line;
    }

    private static Transfer Move(List<PlayerData> players, int number, string season)
    {
        var player = players[number % players.Count];
        return new Transfer
        {
            Type = eType.Transfer,
            PlayerId = player.Id,
            ClubBidFromId = player.ClubId,
            ClubBidToId = players[number * 7 % players.Count].ClubId,
            Amount = 1_000_000,
            Date = new DateTime(Season.GetStartYear(season), 7, 1).AddDays(number % 60),
            SeasonId = season,
        };
    }
}
