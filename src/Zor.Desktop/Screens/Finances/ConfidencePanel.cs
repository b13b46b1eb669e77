using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>How far board and fans trust the manager, and why.</summary>
public sealed class ConfidencePanel : Border
{
    private const int Safe = 50;
    private const int InDanger = 20;

    /// <param name="hasBoard">False while the user's own club has only an investor, who judges nobody.</param>
    public ConfidencePanel(ClubConfidence confidence, bool compact, bool hasBoard = true)
    {
        Node.SetId(this, "Confidence");
        Classes.Add("panel");
        var fans = Side(
            Translation.GetText("fans"),
            confidence.FanConfidence,
            [.. confidence.FanHighlights.Select(reason => Reason(confidence, reason))],
            compact
        );
        if (!hasBoard)
        {
            Child = fans;
            return;
        }
        var board = Side(
            Translation.GetText("board"),
            confidence.BoardConfidence,
            [.. confidence.BoardHighlights.Select(reason => Reason(confidence, reason))],
            compact
        );
        // The review of a season shows the trust of that time.
        if (confidence == Game.GetInstance().ManagedClubProfile.CurrentClubConfidence && Warning is { } warning)
            board.Children.Add(warning);
        Grid.SetColumn(fans, 1);
        Child = new Grid { ColumnDefinitions = new ColumnDefinitions("*,*"), Children = { board, fans } };
    }

    /// <summary>Tells a user whose board is about to lose patience when it decides; null for all others.</summary>
    public static TextBlock? Warning =>
        ClubSacking.DayOfDecision is { } day
            ? Pose.Text(Translation.GetText("job-in-danger", ("Date", TimeDateHelpers.Write(day, "d MMMM"))), "small", "neg", "wrap")
            : null;

    public static IBrush Colour(int trust) =>
        trust >= Safe ? Paint.Pos
        : trust > InDanger ? Paint.Warn
        : Paint.Neg;

    private static StackPanel Side(string who, int trust, DockPanel[] reasons, bool compact)
    {
        var number = Pose.Text($"{trust}", compact ? "title" : "xl");
        DockPanel.SetDock(number, Dock.Right);
        var title = Pose.Text(who, "panelTitle");
        title.VerticalAlignment = VerticalAlignment.Center;
        var side = Pose.Column(
            compact ? 6 : 10,
            new DockPanel { Children = { number, title } },
            new FillBar
            {
                FillAmount = trust / 100.0,
                Fill = Colour(trust),
                Height = 8,
            }
        );
        side.Children.AddRange(reasons);
        if (reasons.Length == 0)
            side.Children.Add(Pose.Text(Translation.GetText("no-opinion-yet"), "small", "t3"));
        side.Margin = new Thickness(compact ? 12 : 16);
        return side;
    }

    public static DockPanel Reason(ClubConfidence confidence, ConfidenceHighlight reason)
    {
        bool isGood = reason < ConfidenceHighlight.BadResults;
        var sign = Pose.Text(isGood ? "+" : "–", "bold", isGood ? "pos" : "neg");
        sign.Width = 16;
        DockPanel.SetDock(sign, Dock.Left);
        return new DockPanel { Children = { sign, Pose.Text(confidence.Explain(reason), "small", "t2", "wrap") } };
    }
}
