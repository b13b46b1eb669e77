using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Everything that the user may know of a player.</summary>
[Screen(Constants.PLAYER_PROFILE_SCREEN, IsAboutOne = true), Screen(Constants.UNMANAGED_PLAYER_PROFILE_SCREEN, IsAboutOne = true)]
public sealed class PlayerProfilePage : GamePage
{
    private const int Overview = 0,
        Attributes = 1,
        Career = 2,
        Contract = 3,
        Report = 4;

    private int tab;
    private HashSet<string> openSeasons = [];

    public override object? Choice
    {
        get => openSeasons;
        set => openSeasons = (HashSet<string>)value!;
    }

    protected override void OnOpened()
    {
        openSeasons = [Game.GetInstance().g_season.SeasonID];
        if (Subject is PlayerReport)
            tab = Report;
        else if (Subject is PlayerTerms)
            tab = Contract;
        else if (Subject is PlayerPast)
            tab = Career;
        else if (Subject is PlayerAbilities)
            tab = Attributes;
        // The tab with the scout's report stays open from player to player, until one has no report.
        else if (tab == Report && Subject is int player && !World.Scouting.HasPlayerBeenScouted(player))
            tab = Overview;
    }

    protected override Control Draw(bool compact)
    {
        double gap = FrameSizes.Of(compact).Gap;
        int id = Subject switch
        {
            int known => known,
            PlayerReport report => report.PlayerID,
            PlayerTerms terms => terms.PlayerID,
            PlayerPast past => past.PlayerID,
            PlayerAbilities abilities => abilities.PlayerID,
            _ => 0,
        };
        if (!Game.GetInstance().g_PlayerData.TryGetValue(id, out var player))
            return new EmptyNote { Title = Translation.GetText("no-players") };
        // There are no reports on the user's own players. National teams have neither reports nor contracts.
        if (tab == Report && PlayerViews.IsOurs(player) || tab >= Contract && !UI.IsClubMode)
            tab = Overview;
        var head = new ProfileHead(Hub, player, compact) { [DockPanel.DockProperty] = Dock.Top };
        var bar = Bar(player, compact);
        DockPanel.SetDock(bar, Dock.Top);
        return new DockPanel { VerticalSpacing = compact ? 8 : gap, Children = { head, bar, Content(player, gap, compact) } };
    }

    private Control Content(PlayerData player, double gap, bool compact) =>
        player.IsRetired
            ? new ProfileCareer(player, compact, openSeasons)
            : tab switch
            {
                Overview => new ProfileOverview(player, gap, compact),
                Attributes => new ProfileAttributes(player, gap, compact),
                Career => new ProfileCareer(player, compact, openSeasons),
                Report => new ProfileReport(player, gap, compact, PlayerProfileHelpers.Refresh),
                _ => new ProfileContract(player, gap, compact, PlayerProfileHelpers.Refresh),
            };

    private DockPanel Bar(PlayerData player, bool compact)
    {
        var actions = new ProfileActions(player, compact) { [DockPanel.DockProperty] = Dock.Right };
        // For a retired player only his career is shown, so there are no tabs.
        if (player.IsRetired)
            return new DockPanel
            {
                Height = compact ? 40 : 44,
                LastChildFill = false,
                Children = { actions },
            };
        var tabs = new Tabs
        {
            Items =
            {
                new Tab { Content = Translation.GetText("overview") },
                new Tab { Content = Translation.GetText("attributes") },
                new Tab { Content = Translation.GetText("career") },
            },
        }.Id("NavigationBar");
        if (UI.IsClubMode)
            tabs.Items.Add(new Tab { Content = Translation.GetText("contract") });
        if (UI.IsClubMode && !PlayerViews.IsOurs(player))
            tabs.Items.Add(new Tab { Content = Translation.GetText("scout-report") });
        tabs.SelectedIndex = tab;
        tabs.SelectionChanged += (_, _) =>
        {
            if (tabs.SelectedIndex < 0 || tabs.SelectedIndex == tab)
                return;
            tab = tabs.SelectedIndex;
            Redraw();
        };
        return new DockPanel { Height = compact ? 40 : 44, Children = { actions, tabs } };
    }
}
