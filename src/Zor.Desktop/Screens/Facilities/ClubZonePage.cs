using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// What visitors and viewers earn the club in a season, how much of it the club zone adds, and how it prevents and shortens injuries.
/// </summary>
[Screen(Constants.CLUBZONE_ACTIONS_SCREEN, IsOfOwnClub = true)]
public sealed class ClubZonePage : SitePage
{
    protected override Control Draw(bool compact)
    {
        var season = new ClubZoneDetail(Game.CurrentUserClubData!);
        double margin = FrameSizes.Of(compact).Margin,
            width = compact ? 388 : 480;
        var rows = Pose.Column(
            0,
            Income(FacilitiesConstants.CLUB_TICKET_PRICE, "Ticket", "match-days", season.Matchday, season.MatchdayBonus, compact),
            Income(FacilitiesConstants.CLUB_TV_REVENUE, "Television", "tv-revenue", season.TV, season.TvBonus, compact),
            Income(FacilitiesConstants.CLUB_MERCHANDISE, "TshirtCrew", "merchandise", season.Merch, season.MerchBonus, compact),
            Income(
                FacilitiesConstants.CLUB_HOSPITALITY,
                "GlassCocktail",
                "hospitality",
                season.Hospitality,
                season.HospitalityBonus,
                compact
            ),
            Care(
                FacilitiesConstants.CLUB_INJURY_PREVENTION,
                "ShieldCheck",
                "injury-prevention",
                "fewer-injuries",
                Facilities.GetClubzoneInjuryPrevention(),
                compact
            ),
            Care(
                FacilitiesConstants.CLUB_INJURY_RECOVERY,
                "MedicalBag",
                "injury-recovery",
                "shorter-injuries",
                Facilities.GetClubzoneInjuryRecovery(),
                compact
            )
        );
        double bonus = season.MatchdayBonus + season.TvBonus + season.MerchBonus + season.HospitalityBonus;
        var head = Pose.Column(
            0,
            Pose.Text(Translation.GetText("club-zone-earns"), "t2", "wrap"),
            Pose.Label(Translation.GetText("amount-a-season", ("Amount", Money(bonus))), compact ? "title" : "xl")
        );
        var panel = new Border
        {
            Classes = { "overScene" },
            Width = width,
            Padding = new Thickness(compact ? 16 : 24, compact ? 14 : 20, compact ? 16 : 24, compact ? 4 : 8),
            Margin = new Thickness(margin),
            HorizontalAlignment = HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Top,
            Child = Pose.Column(compact ? 8 : 16, head, rows),
        }.Id("ClubZoneIncome");
        return OverSite(SiteSection.ClubZone, width + margin, compact, panel);
    }

    private static Border Income(byte upgrade, string icon, TextKey key, double total, double bonus, bool compact) =>
        Row(upgrade, icon, key, Money(total), Translation.GetText("amount-by-club-zone", ("Amount", Money(bonus))), compact);

    private static Border Care(byte upgrade, string icon, TextKey key, TextKey effect, float percent, bool compact) =>
        Row(upgrade, icon, key, Written.Percent(percent), Translation.GetText(effect), compact);

    private static Border Row(byte upgrade, string icon, TextKey key, string value, string note, bool compact)
    {
        var sign = new GameIcon
        {
            Icon = icon,
            Size = 22,
            Foreground = Paint.ClubText,
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Left,
        };
        var amount = Pose.Text(value, compact ? "bold" : "sub");
        amount.HorizontalAlignment = HorizontalAlignment.Right;
        var stars = ClubZonePanel.Stars(upgrade);
        stars.HorizontalAlignment = HorizontalAlignment.Right;
        var figures = Pose.Column(compact ? 2 : 6, amount, stars);
        (figures.VerticalAlignment, figures[DockPanel.DockProperty]) = (VerticalAlignment.Center, Dock.Right);
        var words = Pose.Column(
            compact ? 0 : 2,
            new Snug { Child = Pose.Text(Translation.GetText(key), "bold", "name") },
            new Snug { Child = Pose.Text(note, "small", "pos", "name") }
        );
        words.VerticalAlignment = VerticalAlignment.Center;
        return new Border
        {
            Height = compact ? 58 : 76,
            BorderBrush = Paint.Raise,
            BorderThickness = new Thickness(0, 1, 0, 0),
            Child = new DockPanel { HorizontalSpacing = compact ? 12 : 16, Children = { sign, figures, words } },
        };
    }

    private static string Money(double amount) => MonetaryHelpers.GetValueTextPrecise(Math.Round(amount), true);
}
