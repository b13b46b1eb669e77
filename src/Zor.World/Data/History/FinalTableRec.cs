using SQLite;

namespace Zor.World;

/// <summary>The figures of a league's final table. The season's log knows which club was in which place.</summary>
public sealed class FinalTableRec
{
    private const int Counters = 5;

    [PrimaryKey]
    [AutoIncrement]
    public int Id { get; set; }

    [Indexed]
    public int LeagueId { get; set; }

    public string SeasonId { get; set; } = "";

    /// <summary>For each place its matches won, drawn and lost, and its goals for and against.</summary>
    public byte[] Figures { get; set; } = [];

    public static FinalTableRec Of(ChosenLeague league, string season) =>
        new()
        {
            LeagueId = league.LeagueDataID,
            SeasonId = season,
            Figures =
            [
                .. Enumerable
                    .Range(0, league.NumClubs)
                    .Select(place => league.ClubIX[place])
                    .SelectMany(club =>
                        new int[]
                        {
                            league.GamesWon[club],
                            league.GamesDrawn[club],
                            league.GamesPld[club] - league.GamesWon[club] - league.GamesDrawn[club],
                            league.GoalsFor[club],
                            league.GoalsAgainst[club],
                        }
                    )
                    .Select(figure => (byte)Math.Clamp(figure, 0, byte.MaxValue)),
            ],
        };

    /// <param name="place">Counted from 0.</param>
    public PlaceFigures? At(int place) =>
        Figures.AsSpan(Math.Min(place * Counters, Figures.Length)) is [var won, var drawn, var lost, var scored, var conceded, ..]
            ? new(won, drawn, lost, scored, conceded)
            : null;
}
