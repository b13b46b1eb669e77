using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Zor.Desktop;

/// <summary>What a season of visitors and viewers is worth, and how much of that the club zone adds.</summary>
public sealed class ClubZonePanel : UniformGrid
{
    public ClubZonePanel(ClubZoneDetail season, bool compact)
    {
        Rows = 1;
        ColumnSpacing = FrameSizes.Of(compact).Gap;
        Add("match-days", season.Matchday, season.MatchdayBonus);
        Add("tv-revenue", season.TV, season.TvBonus);
        Add("hospitality", season.Hospitality, season.HospitalityBonus);
        Add("merchandise", season.Merch, season.MerchBonus);
        Add("in-all-with-sponsor", season.Total, 0);

        void Add(TextKey key, double total, double bonus)
        {
            var words = Pose.Column(
                compact ? 0 : 4,
                Pose.Label(Translation.GetText(key), "small", "t2"),
                Pose.Label(Translation.GetText("amount-a-season", ("Amount", Money(total))), compact ? "bold" : "sub")
            );
            if (bonus > 0)
                words.Children.Add(Pose.Label(Translation.GetText("amount-by-club-zone", ("Amount", Money(bonus))), "small", "pos"));
            Children.Add(
                new Border
                {
                    Classes = { "panel" },
                    Padding = new Thickness(compact ? 12 : 16, compact ? 8 : 14),
                    Child = words,
                }
            );
        }
    }

    private static string Money(double amount) => MonetaryHelpers.GetValueText(amount, true);
}
