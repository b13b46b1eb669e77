using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>What visitors and viewers are worth in a season, how much of it the club zone adds, and what it does for the injured.</summary>
[Screen(Constants.CLUBZONE_ACTIONS_SCREEN)]
public sealed class ClubZonePage : GamePage
{
    protected override Control Draw(bool compact)
    {
        var season = new ClubZoneDetail(Game.CurrentUserClubData!);
        double gap = FrameSizes.Of(compact).Gap;
        var cards = new Grid { ColumnDefinitions = new ColumnDefinitions("*,*"), RowDefinitions = new RowDefinitions("*,*,*"), ColumnSpacing = gap, RowSpacing = gap, [Grid.ColumnProperty] = 1 };
        Add(Income("Ticket", "match-days", season.Matchday, season.MatchdayBonus, compact));
        Add(Income("Television", "tv-revenue", season.TV, season.TvBonus, compact));
        Add(Income("TshirtCrew", "merchandise", season.Merch, season.MerchBonus, compact));
        Add(Income("GlassCocktail", "hospitality", season.Hospitality, season.HospitalityBonus, compact));
        Add(Care("ShieldCheck", "injury-prevention", "fewer-injuries", Facilities.GetClubzoneInjuryPrevention(), compact));
        Add(Care("MedicalBag", "injury-recovery", "shorter-injuries", Facilities.GetClubzoneInjuryRecovery(), compact));
        return new Grid { ColumnDefinitions = new ColumnDefinitions("2*,3*"), ColumnSpacing = gap, Children = { Hero(season, compact), cards } };

        void Add(Control card)
        {
            (card[Grid.ColumnProperty], card[Grid.RowProperty]) = (cards.Children.Count % 2, cards.Children.Count / 2);
            cards.Children.Add(card);
        }
    }

    /// <summary>The building in the club's colours, and what it earns by itself.</summary>
    private static Border Hero(ClubZoneDetail season, bool compact)
    {
        int level = Facilities.GetFacilityLevel(Facility.ClubZone);
        double bonus = season.MatchdayBonus + season.TvBonus + season.MerchBonus + season.HospitalityBonus;
        var words = Pose.Column(
            compact ? 4 : 8,
            Pose.Text(Translation.GetText("club-zone-earns"), "t2", "wrap"),
            Pose.Text(Translation.GetText("amount-a-season", ("Amount", Money(bonus))), compact ? "title" : "xl", "name"),
            new LevelPips { Reached = level, PipWidth = compact ? 20 : 32, Margin = new Thickness(0, 4, 0, 0), HorizontalAlignment = HorizontalAlignment.Left });
        words[DockPanel.DockProperty] = Dock.Bottom;
        var building = new Picture { Recipe = new BuildingRecipe(BuildingKind.ClubZone, level, Looks.Club(season.ClubData.ID), IsGrowing: Facilities.IsFacilityInProgress(Facility.ClubZone)) };
        return new Border { Classes = { "panel", "wash" }, Padding = new Thickness(compact ? 16 : 28), Child = new DockPanel { Children = { words, building } } };
    }

    private static Border Income(string icon, string key, double total, double bonus, bool compact) => Card(
        icon,
        key,
        Translation.GetText("amount-a-season", ("Amount", Money(total))),
        Translation.GetText("amount-by-club-zone", ("Amount", Money(bonus))),
        bonus / Math.Max(total, 1),
        compact);

    private static Border Care(string icon, string key, string effect, float percent, bool compact) =>
        Card(icon, key, $"{percent.ToString(AppState.Culture)}%", Translation.GetText(effect), percent / 100, compact);

    private static Border Card(string icon, string key, string value, string note, double share, bool compact)
    {
        var head = new DockPanel { HorizontalSpacing = 10, Children = { new GameIcon { Icon = icon, Size = compact ? 18 : 22, Foreground = Paint.ClubText, VerticalAlignment = VerticalAlignment.Center }, Pose.Text(Translation.GetText(key), "panelTitle", "name") }, [DockPanel.DockProperty] = Dock.Top };
        var words = Pose.Column(compact ? 4 : 8, Pose.Text(value, compact ? "heading" : "title", "name"), new FillBar { FillAmount = share, Fill = Paint.Pos }, Pose.Text(note, "small", "pos", "name"));
        words.VerticalAlignment = VerticalAlignment.Bottom;
        return new Border { Classes = { "panel" }, Padding = new Thickness(compact ? 14 : 20), Child = new DockPanel { Children = { head, words } } };
    }

    private static string Money(double amount) => MonetaryHelpers.GetValueTextPrecise(Math.Round(amount), true);
}
