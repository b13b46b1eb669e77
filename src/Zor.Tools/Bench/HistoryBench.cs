using Zor.Desktop;
using Zor.World;

namespace Zor.Tools;

/// <summary>Measures how long pages take to read the history of a career after twenty seasons.</summary>
public sealed class HistoryBench : IBench
{
    private const int Seasons = 20,
        Looks = 50;

    public IEnumerable<BenchLine> Run()
    {
        using var career = LongCareer.Open(Seasons);
        var game = career.Game;
        var players = game.g_PlayerData.Values.ToList();
        var looked = players.Where((_, place) => place % (players.Count / Looks) == 0).ToList();
        var own = Game.CurrentUserClubData!;
        yield return Line("a player's past", () => looked.ForEach(player => PlayerSeason.AllOf(player)), looked.Count);
        yield return Line("a club's moves", () => new TransferSearch().RebuildHistory(own.ID));
        yield return Line("the moves of this season", () => TransferLists.AllTransfers());
        yield return Line("the dearest of this season", () => TransferSearch.PaidTransfers());
        yield return Line("a club's trophies", () => WonTitle.OfClub(own.ID));
        yield return Line("a club's books", () => SeasonAccounts.OfCareer());
        yield return Line("the best of a league", () => CompetitionStats.OfLeague(own.LeagueID));
        yield return Line("the side of the next opponent", () => PredictedSide.OfClub(Game.clubData(own.League.ClubIDs[^1])!));
    }

    private static BenchLine Line(string name, Action look, int looks = 1)
    {
        // The best of several runs counts: the first also prepares the query, and other programs can only make a run slower.
        double best = Enumerable.Range(0, 4).Min(_ => Measure.Milliseconds(look));
        return new($"twenty seasons: {name}", best / looks, 100, "ms");
    }
}
