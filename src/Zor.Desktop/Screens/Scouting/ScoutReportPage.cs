using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Everybody whom the scouts have found, and beside the table what they say of the chosen one.</summary>
[Screen(Constants.SCOUT_REPORTS_SCREEN, IsOfOwnClub = true)]
public sealed class ScoutReportPage : GamePage
{
    private readonly ScoutReportFilter filter = new();
    private Decorator peek = new();

    /// <summary>The reports that the user has not seen before.</summary>
    private HashSet<ScoutSearch> fresh = [];
    private Dictionary<int, (ScoutSearch Search, ScoutSearchPlayer Found)> reports = [];
    private int chosen;

    protected override void OnOpened()
    {
        fresh = [.. World.Scouting.GetUnviewedScoutReports()];
        World.Scouting.SetAllScoutReportsViewed();
        // New reports are at the top, so the first player is chosen.
        if (fresh.Count > 0)
            chosen = 0;
    }

    protected override void LetGo() => peek = new Decorator();

    protected override Control Draw(bool compact)
    {
        reports = World.Scouting.GetReportedPlayers().ToDictionary(report => report.Found.playerid);
        var players = reports.Keys.Select(Game.playerData).ToList();
        var shown = players.FindAll(player => filter.Fits(player, reports[player.Id].Found)).ConvertAll(View);
        var table = new PlayerTable(Columns()) { Items = shown, IsDense = shown.Count > 20 };
        table.NoData.Title = Translation.GetText(players.Count == 0 ? "no-scout-reports" : "nobody-on-this-list");
        table.NoData.Advice = Translation.GetText(players.Count == 0 ? "no-scout-reports-advice" : "list-advice");
        if (players.Count == 0 && Hub.Registry.Has(Constants.SCOUT_ASSIGNMENTS_SCREEN))
            table.NoData.With(Translation.GetText("scout-assign"), () => Hub.ChangeScreen(Constants.SCOUT_ASSIGNMENTS_SCREEN));
        table.Chosen += player => Peek(player?.Id ?? 0, compact);
        table.Opened += player => Open(player.Id);
        table.Selected = shown.Find(player => player.Id == chosen) ?? shown.FirstOrDefault();
        Peek(table.Selected?.Id ?? 0, compact);

        var filters = new ScoutReportFilters(filter, players, Redraw)
        {
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        };
        var count = new TextBlock
        {
            Classes = { "t2", "name" },
            TextWrapping = TextWrapping.Wrap,
            Text = Written.Sentences([Counted.Players(shown.Count), .. fresh.Where(search => search.results.Count == 0).Select(InVain)]),
            VerticalAlignment = VerticalAlignment.Center,
        };
        var head = new DockPanel
        {
            Height = compact ? 56 : 64,
            Margin = new Thickness(16, 0),
            HorizontalSpacing = 16,
            Children = { filters, count },
            [DockPanel.DockProperty] = Dock.Top,
        };
        return new TableWithSide(head, table, shown.Count == 0 ? null : peek, compact, 400);
    }

    private static void Open(int player) => Hub.ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, new PlayerReport(player), forceRedraw: true);

    /// <summary>Says of a scout who has come home without a name that he has, or the user would look for his players in the table.</summary>
    private static string InVain(ScoutSearch search) =>
        Game.GetInstance().g_scoutManager.g_Scouts.TryGetValue(search.staffid, out var scout)
            ? Translation.GetText("scout-found-nobody", ("Scout", scout.Name))
            : "";

    private PlayerView View(PlayerData player)
    {
        var found = reports[player.Id].Found;
        return PlayerViews.Of(player) with
        {
            Trend = PlayerViews.TrendOf(player),
            Potential = (found.lowerPotential, found.higherPotential),
            ContractEnd = player.HasClub ? player.Contract.ExpiryDate : null,
            Tags = PlayerTags.Of(player),
        };
    }

    /// <summary>The date of the report, or "new" if the user has not seen it before.</summary>
    private string DateOf(PlayerView player) =>
        reports[player.Id].Search is var search && fresh.Contains(search)
            ? Translation.GetText("new")
            : TimeDateHelpers.FormatShortDateForVersion(search.dateend);

    private IReadOnlyList<Column<PlayerView>> Columns() =>
        [
            PlayerColumns.Position,
            PlayerColumns.Face.Ranked(4),
            PlayerColumns.Name,
            PlayerColumns.Club.Ranked(1),
            PlayerColumns.Age.Ranked(1),
            PlayerColumns.Rating,
            PlayerColumns.Potential.Ranked(1),
            PlayerColumns.Value.Ranked(2),
            PlayerColumns.ContractLeft.Ranked(5),
            Zor.Desktop.Columns.Text<PlayerView>(
                "Reported",
                "reported-on",
                96,
                DateOf,
                3,
                player => reports[player.Id].Search.dateend,
                "t2"
            ),
        ];

    private void Peek(int player, bool compact)
    {
        chosen = player;
        peek.Child =
            player == 0
                ? null
                : new ScoutReportPeek(
                    Game.playerData(player),
                    reports[player].Found,
                    compact,
                    () =>
                    {
                        AnalyticsController.LogEvent("scoutReportView");
                        Open(player);
                    },
                    () =>
                    {
                        AnalyticsController.LogEvent("scoutReportDelete");
                        World.Scouting.DeleteReportsOf(player);
                        Redraw();
                    }
                );
    }
}
