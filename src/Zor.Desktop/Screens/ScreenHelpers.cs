using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Pieces of drawing that many screens share.</summary>
public static class ScreenHelpers
{
    private const int DaysWithoutYear = 300;

    extension(Helpers)
    {
        /// <summary>Writes a day as a heading, by a pattern without a year. The year is added when the day is far from today.</summary>
        public static string WriteDay(DateTime day, string pattern) =>
            TimeDateHelpers.WriteHeading(
                day,
                Math.Abs((day - Game.GetInstance().CurrentDate).TotalDays) > DaysWithoutYear ? $"{pattern} yyyy" : pattern
            );

        /// <summary>Lists the best players by a kind of figure, in the order of the table that is handed in.</summary>
        /// <param name="statistics">Each player's figures under his id.</param>
        public static void PopulateStatsView(
            TopList panel,
            Dictionary<int, StatContainer> statistics,
            StatsViews statView,
            int requiredRows,
            string? noDataText = null
        ) => panel.PopulateStatsView(Read(statistics, requiredRows), statView, requiredRows, noDataText);

        public static void PopulateStatsPanel(
            TopList panel,
            Dictionary<int, StatContainer> statistics,
            StatType statType,
            int requiredRows,
            string? noneText = null
        ) => panel.PopulateStatsPanel(Read(statistics, requiredRows), statType, requiredRows, noneText);

        /// <summary>Fills a row of stars by a club's best fifteen.</summary>
        public static void calculateStarRating(StarRow container, Club clubData) =>
            Helpers.CalculateStarRating(container, clubData.GetTopFifteenTeamDisplayRating(Club.BestFifteen));

        public static void CalculateStarRating(StarRow container, long averageRating) =>
            container.Stars = Helpers.calculateClubStarRatingNumber((int)averageRating);

        /// <summary>Fills a row of stars by the money that a club starts with. Clubs that nobody can manage have one star.</summary>
        public static void calculateFiananceStarRating(StarRow container, short clubID)
        {
            var club = Game.clubData(clubID)!;
            container.Stars = ClubList.GetAllUnPlayableClubsForAssoc(club.AssociationID).Contains(clubID)
                ? 1
                : Helpers.calculateFinanceStarRatingNumber(Economy.CalcStartBalance(club));
        }
    }

    private static StatsView[] Read(Dictionary<int, StatContainer> statistics, int most) =>
        statistics
            .Take(most)
            .Select(entry => new StatsView(
                Player(entry.Key, entry.Value.ClubId),
                entry.Value.TotalAppearances,
                entry.Value.GetStat(StatType.MinutesPlayed),
                entry.Value.GetStat(StatType.Goal),
                entry.Value.GetStat(StatType.Assist),
                entry.Value.GetStat(StatType.Yellows),
                entry.Value.GetStat(StatType.Reds),
                entry.Value.GetStat(StatType.ManOfTheMatch),
                (float)entry.Value.GetAveragePerformance(0)
            ))
            .ToArray();

    /// <summary>The player in the colours of the club for which he earned these figures, if that club is known.</summary>
    private static PlayerView Player(int id, short club)
    {
        var player = PlayerViews.Briefly(Game.playerData(id));
        return player with { Club = Looks.KnownClub(club) ?? player.Club };
    }
}
