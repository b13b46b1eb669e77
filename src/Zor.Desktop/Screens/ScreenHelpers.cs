using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Pieces of drawing that many screens share.</summary>
public static class ScreenHelpers
{
    private const int BestFifteen = 15;

    extension(Helpers)
    {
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
            Helpers.CalculateStarRating(container, clubData.GetTopFifteenTeamDisplayRating(BestFifteen));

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

        public static void SetPlayerRatingAndColour(RatingHexagon playerHexagon, float ovr) => playerHexagon.Rating = ovr;

        /// <summary>Marks recent results, the newest at the right.</summary>
        public static void DrawForm(FormStrip formContainer, string fullForm) => formContainer.Form = fullForm;

        /// <summary>Marks a club's last six league results; nothing changes for a club whose league is not played.</summary>
        public static void DrawClubForm(FormStrip formContainer, short clubID)
        {
            if (Helpers.GetLeagueFromSeason(Club.GetLeagueDataId(clubID)) is { } league)
                Helpers.DrawForm(formContainer, Helpers.GetLastSixFormData(clubID, league));
        }

        public static void SetChildrenActive(bool active, Panel? parent)
        {
            foreach (var child in parent?.Children ?? [])
                child.IsVisible = active;
        }

        /// <summary>Six digits for a colour; how much shows through is left out.</summary>
        public static string ToHex(Color colour) => $"{colour.R:X2}{colour.G:X2}{colour.B:X2}";
    }

    private static StatsView[] Read(Dictionary<int, StatContainer> statistics, int most) =>
        statistics
            .Take(most)
            .Select(entry => new StatsView(
                PlayerViews.Briefly(Game.playerData(entry.Key)),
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
}
