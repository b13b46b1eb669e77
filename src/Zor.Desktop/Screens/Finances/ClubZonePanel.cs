using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>What visitors and viewers earn the club in a season, and how much of that the club zone adds.</summary>
public sealed class ClubZonePanel : UniformGrid
{
    public ClubZonePanel(ClubZoneDetail season, bool compact)
    {
        Rows = 1;
        ColumnSpacing = FrameSizes.Of(compact).Gap;
        Add("match-days", season.Matchday, season.MatchdayBonus, FacilitiesConstants.CLUB_TICKET_PRICE);
        Add("tv-revenue", season.TV, season.TvBonus, FacilitiesConstants.CLUB_TV_REVENUE);
        Add("hospitality", season.Hospitality, season.HospitalityBonus, FacilitiesConstants.CLUB_HOSPITALITY);
        Add("merchandise", season.Merch, season.MerchBonus, FacilitiesConstants.CLUB_MERCHANDISE);
        Add("in-all-with-sponsor", season.Total, 0, null);

        void Add(TextKey key, double total, double bonus, byte? upgrade)
        {
            var head = new DockPanel { HorizontalSpacing = 8 };
            if (upgrade is { } bought)
                head.Children.Add(Stars(bought));
            head.Children.Add(Pose.Label(Translation.GetText(key), "small", "t2"));
            var words = Pose.Column(
                compact ? 0 : 4,
                head,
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

    /// <summary>Stars for the level of one of the club zone's upgrades, to stand at the right of its row.</summary>
    public static StarRow Stars(byte upgrade)
    {
        int level = Facilities.GetUpgradeLevel(upgrade);
        var stars = new StarRow
        {
            Size = 12,
            Stars = level,
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        };
        ToolTip.SetTip(stars, Translation.GetText("level-number", ("Level", level.ToString(AppState.Culture))));
        return stars;
    }

    private static string Money(double amount) => MonetaryHelpers.GetValueTextPrecise(amount, true);
}
