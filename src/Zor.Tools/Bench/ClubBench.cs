using Zor.World;

namespace Zor.Tools;

/// <summary>Measures what rules and pages often need to know about clubs.</summary>
public sealed class ClubBench : IBench
{
    private const int LargeLeague = 24;
    private const int Rounds = 20;

    public IEnumerable<BenchLine> Run()
    {
        var game = WorldLoader.Load();
        game.StartDate = game.CurrentDate = Game.GameStartDate;
        var league = game.g_LeagueData.Values.First(league => league.ClubIDs.Count == LargeLeague);
        game.g_season.Leagues.Add(new ChosenLeague { LeagueDataID = league.Id, ClubID = [.. league.ClubIDs] });
        var clubs = league.Clubs;
        double changed = double.MaxValue,
            again = double.MaxValue;
        for (int round = 0; round < Rounds; round++)
        {
            clubs.ForEach(club => club.squad.Changed());
            changed = Math.Min(changed, Measure.Milliseconds(() => clubs.ForEach(club => _ = club.PredictedLeaguePosition)));
            again = Math.Min(again, Measure.Milliseconds(() => clubs.ForEach(club => _ = club.PredictedLeaguePosition)));
        }
        yield return new BenchLine("predicted places of a 24-club league", changed, 5, "ms");
        yield return new BenchLine("predicted places again", again, 0.05, "ms");
        double value = Enumerable
            .Range(0, Rounds)
            .Min(round => Measure.Milliseconds(() => clubs.ForEach(club => _ = club.squad.TotalValue)) / LargeLeague);
        yield return new BenchLine("a squad's value", value, 1, "ms");
    }
}
