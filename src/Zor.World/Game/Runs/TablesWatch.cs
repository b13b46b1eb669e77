using System.Runtime.InteropServices;

namespace Zor.World;

/// <summary>
/// Checks whether the tables of all leagues and groups match the results. It counts them itself, from the whole calendar.
/// </summary>
public sealed class TablesWatch(Game game, Action<FormattableString> find)
{
    /// <summary>The tables already reported, so that one that stays wrong for a week is reported once.</summary>
    private readonly HashSet<string> wrong = [];

    /// <summary>Called wherever the calendar stops, because the user may look at any table there.</summary>
    public void Check()
    {
        foreach (var league in game.g_season.Leagues)
            Compare(
                league.LeagueData.Name,
                league.ClubID.AsSpan(0, league.NumClubs),
                league.ClubIX,
                game.g_season.Schedule.FixturesOfLeague(league.LeagueDataID),
                club => new Line(
                    league.GamesPld[club],
                    league.GamesWon[club],
                    league.GamesDrawn[club],
                    league.GoalsFor[club],
                    league.GoalsAgainst[club],
                    Line.Read(league.Form[club])
                )
            );
        foreach (var competition in game.g_competitions.Values)
        foreach (var group in competition.Groups.Where(group => group.GamesPlayed.Count > 0))
            Compare(
                $"{competition.Name}, group {group.GroupNumber + 1}",
                CollectionsMarshal.AsSpan(group.TeamIDs),
                group.ClubIndex,
                group.Turns.SelectMany(turn => turn.Fixture),
                club => new Line(
                    group.GamesPlayed[club],
                    group.GamesWon[club],
                    group.GamesDrawn[club],
                    group.GoalsFor[club],
                    group.GoalsAgainst[club],
                    Line.Read(group.Form[club])
                )
            );
    }

    /// <param name="order">The table, as the place in the list of clubs for each position.</param>
    /// <param name="read">Reads a club's line in the table.</param>
    private void Compare(
        string name,
        ReadOnlySpan<short> clubs,
        IReadOnlyList<byte> order,
        IEnumerable<Fixture> matches,
        Func<int, Line> read
    )
    {
        var lines = new Line[clubs.Length];
        foreach (var match in matches)
        {
            if (!match.IsPlayed)
                continue;
            if (clubs.IndexOf(match.HomeTeamID) is >= 0 and var home)
                lines[home] = lines[home].With(match.homeScore, match.awayScore);
            if (clubs.IndexOf(match.AwayTeamID) is >= 0 and var away)
                lines[away] = lines[away].With(match.awayScore, match.homeScore);
        }
        var table = Enumerable.Range(0, lines.Length).Select(read).ToArray();
        if (table.SequenceEqual(lines) && Enumerable.Range(1, lines.Length - 1).All(IsInPlace))
            wrong.Remove(name);
        else if (wrong.Add(name))
            find(
                $"the table of {name} counts {table.Sum(line => line.Played) / 2} matches of {lines.Sum(line => line.Played) / 2}, or has them wrong"
            );

        bool IsInPlace(int place) => lines[order[place]].Rank.CompareTo(lines[order[place - 1]].Rank) <= 0;
    }

    /// <param name="Form">A number that encodes all results in their order.</param>
    private readonly record struct Line(int Played, int Won, int Drawn, int GoalsFor, int GoalsAgainst, long Form)
    {
        public (int, int, int) Rank => (3 * Won + Drawn, GoalsFor - GoalsAgainst, GoalsFor);

        public static long Read(string form) => form.Aggregate(0L, Next);

        public Line With(int scored, int conceded) =>
            new(
                Played + 1,
                Won + (scored > conceded ? 1 : 0),
                Drawn + (scored == conceded ? 1 : 0),
                GoalsFor + scored,
                GoalsAgainst + conceded,
                Next(
                    Form,
                    scored > conceded ? 'W'
                        : scored == conceded ? 'D'
                        : 'L'
                )
            );

        private static long Next(long form, char result) => unchecked(31 * form + result);
    }
}
