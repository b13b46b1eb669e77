using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The young players who came from the academy, and what it expects of them.</summary>
[Screen(Constants.YOUTH_REPORTS_SCREEN, IsOfOwnClub = true)]
public sealed class YouthReportPage : GamePage
{
    private Decorator peek = new();
    private int chosen;

    protected override void LetGo() => peek = new Decorator();

    protected override Control Draw(bool compact)
    {
        var sizes = FrameSizes.Of(compact);
        var youth = Game.GetInstance().g_youthManager;
        var players = YouthAcademy
            .ReviewYouthPlayers()
            .ConvertAll(player => TrialView.Of(player, youth.GetYouthPredictions(player.Id) ?? new YouthPredictedRatings()));
        double row = Math.Clamp((compact ? 540 : 860) / Math.Max(players.Count, 1), 44, compact ? 60 : 92);
        var table = new Table<TrialView>(TrialColumns.Signed(row - 8)) { RowHeights = (row, row) };
        (table.NoData.Title, table.NoData.Advice) = (Translation.GetText("no-players"), Translation.GetText("sign-boys-first"));
        table.Items = players;
        table.Selected = players.Find(player => player.Player.Id == chosen) ?? players.MaxBy(player => player.Player.Rating);
        Peek(table.Selected);
        table.Chosen += player =>
        {
            if (player != null)
                Peek(player);
        };
        table.Opened += player => Hub.TryOpen(Constants.PLAYER_PROFILE_SCREEN, player.Player.Id);
        DockPanel.SetDock(peek, Dock.Top);
        (peek.Parent as Panel)?.Children.Remove(peek);
        var side = new DockPanel { VerticalSpacing = sizes.Gap, Children = { peek, AcademyPanel.OfQuality(compact) } };
        return new TableWithSide(null, table, side, compact);
    }

    private void Peek(TrialView? player)
    {
        chosen = player?.Player.Id ?? 0;
        // Empty, it would still push the panel below it down.
        peek.IsVisible = player != null;
        peek.Child = player == null ? null : new TrialPeek(Hub, player, Stage.GetCompact(this), null);
    }
}
