using Zor.Core;
using Zor.Desktop;
using Zor.World;

namespace Zor.Tools;

/// <summary>What a career of twenty seasons costs who looks back: the past of a player, the trophies of a club, and the best of a league.</summary>
public sealed class HistoryBench : IBench
{
    private const int Seasons = 20,
        LinesOfSeason = 3,
        Looks = 50;

    public IEnumerable<BenchLine> Run()
    {
        var game = WorldLoader.Load();
        game.ChosenCountries = [Association.EnglandID];
        var club = game.g_ClubData.Values.First(club => club.AssociationID == Association.EnglandID && club.squad.playerData.Count > 0);
        game.InitialiseAll(club.ID, seed: 7, gameLoading: false);
        var players = game.g_PlayerData.Values.ToList();
        var lines = Enumerable
            .Range(0, LinesOfSeason)
            .Select(line => new StatContainer
            {
                ClubId = club.ID,
                CompetitionStatsInfo = new CompetitionStatsInfo { Type = CompetitionType.Cup, Id = line },
            })
            .ToList();
        for (int season = 0; season < Seasons; season++)
            SQLiteService.Current.careerTbl.Add(players.SelectMany(_ => lines, (player, line) => (player.Id, line)));
        var looked = players.Where((_, place) => place % (players.Count / Looks) == 0).ToList();
        // The first look also prepares the query.
        PlayerSeason.AllOf(players[^1]);
        yield return Line(
            "a player's past of twenty seasons",
            looked.Max(player => Measure.Milliseconds(() => PlayerSeason.AllOf(player)))
        );
        yield return Line("a club's trophies", Measure.Milliseconds(() => WonTitle.OfClub(club.ID)));
        yield return Line("the best of a league", Measure.Milliseconds(() => CompetitionStats.OfLeague(club.LeagueID)));

        static BenchLine Line(string name, double time) => new(name, time, 100, "ms");
    }
}
