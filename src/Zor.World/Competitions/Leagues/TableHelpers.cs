namespace Zor.World;

/// <summary>Tables of leagues and groups, and what is read from them.</summary>
public static class TableHelpers
{
    private const int RecentMatches = 6;

    /// <summary>The penalties that the winner and the loser score, up to each random number.</summary>
    private static readonly (int Roll, byte Winner, byte Loser)[] shootOuts =
    [
        (1, 3, 0),
        (8, 3, 1),
        (19, 4, 1),
        (33, 4, 2),
        (46, 4, 3),
        (65, 5, 3),
        (88, 5, 4),
        (99, 6, 5),
        (int.MaxValue, 5, 4),
    ];

    extension(Helpers)
    {
        /// <summary>Compares names in the same way in every language, because a place in a table can mean promotion.</summary>
        public static int CompareClubNames(string a, string b) => string.Compare(a, b, StringComparison.InvariantCulture);

        /// <summary>Brings every table of the season up to date.</summary>
        public static void calculateTableEntries()
        {
            var season = Game.GetInstance().g_season;
            foreach (var league in season.Leagues)
                league.Recount(season.Schedule);
        }

        /// <summary>Whether the club at one place of the table, counted from 0, ranks above that at another.</summary>
        public static bool SortLeagueTables(ChosenLeague league, int a, int b)
        {
            byte first = league.ClubIX[a],
                second = league.ClubIX[b];
            return league.Figures(first).CompareTo(league.Figures(second)) is not 0 and var order
                ? order > 0
                : Helpers.CompareClubNames(NameOf(league.ClubID[first]), NameOf(league.ClubID[second])) <= 0;
        }

        /// <summary>The same for a group, where clubs that are level in everything else stand in reverse order of their names.</summary>
        public static bool sortLeagueTableHelper(CupGroup league, int a, int b)
        {
            byte first = league.ClubIndex[a],
                second = league.ClubIndex[b];
            return Figures(first).CompareTo(Figures(second)) is not 0 and var order
                ? order > 0
                : Helpers.CompareClubNames(
                    Club.GetName(league.TeamIDs[first], false, false),
                    Club.GetName(league.TeamIDs[second], false, false)
                ) >= 0;

            (int, int, int) Figures(byte club) =>
                (
                    3 * league.GamesWon[club] + league.GamesDrawn[club],
                    league.GoalsFor[club] - league.GoalsAgainst[club],
                    league.GoalsFor[club]
                );
        }

        public static void SortGroupTables(CupGroup league)
        {
            for (int i = 1; i < league.NumClubs; i++)
            for (int place = i; place > 0 && Helpers.sortLeagueTableHelper(league, place, place - 1); place--)
                (league.ClubIndex[place], league.ClubIndex[place - 1]) = (league.ClubIndex[place - 1], league.ClubIndex[place]);
        }

        /// <summary>For each club its id, the points of its last six matches and its index, the best form first.</summary>
        public static List<short[]> GetLeagueFormStats(ChosenLeague leagueToShow) =>
            leagueToShow
                .ClubIX.Take(leagueToShow.NumClubs)
                .Select(club =>
                    new[] { leagueToShow.ClubID[club], (short)LastSix(leagueToShow.Form[club]).Sum(ChosenLeague.PointsOf), club }
                )
                .OrderByDescending(entry => entry[1])
                .ToList();

        public static string GetLastSixFormData(short clubId, ChosenLeague? leagueToShow) =>
            leagueToShow == null ? "" : LastSix(leagueToShow.GetClubForm(clubId));

        /// <summary>The home and the away club's penalties in a shoot-out, for a random number from 0 to 99.</summary>
        public static byte[] GetPenScore(int rand0to100, bool awayWon)
        {
            var (_, winner, loser) = Array.Find(shootOuts, entry => rand0to100 <= entry.Roll);
            return awayWon ? [loser, winner] : [winner, loser];
        }
    }

    private static string NameOf(short clubId) => Game.clubData(clubId)?.Name ?? "";

    private static string LastSix(string form) => form[Math.Max(form.Length - RecentMatches, 0)..];
}
