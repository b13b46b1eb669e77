using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>What is said about the match, behind the minute in the colours of the side that it is about.</summary>
public sealed class CommentaryBar : Border
{
    /// <summary>In seconds: nobody reads faster, and nothing is worth reading for longer.</summary>
    private const double LeastTime = 1.4,
        LongestTime = 5;

    private readonly WatchedMatch match;
    private readonly cCommentary commentary;
    private readonly Border tab;
    private readonly TextBlock minute = new()
    {
        Classes = { "bold" },
        HorizontalAlignment = HorizontalAlignment.Center,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly TextBlock line = new() { Classes = { "bold", "name" }, VerticalAlignment = VerticalAlignment.Center };
    private cCommentaryRes? next;
    private double stood = LeastTime;

    public CommentaryBar(WatchedMatch match, bool compact)
    {
        this.match = match;
        commentary = new cCommentary(match.Controller.match);
        Classes.Add("overScene");
        (Width, Height, ClipToBounds) = (compact ? 520 : 1000, compact ? 52 : 68, true);
        (HorizontalAlignment, VerticalAlignment) = (HorizontalAlignment.Left, VerticalAlignment.Bottom);
        (minute.FontSize, line.FontSize, line.Margin) = (compact ? 16 : 20, compact ? 15 : 19, new Thickness(compact ? 14 : 22, 0));
        tab = new Border
        {
            Width = compact ? 56 : 84,
            Child = minute,
            [DockPanel.DockProperty] = Dock.Left,
        };
        Child = new DockPanel { Children = { tab, line } };
        IsVisible = false;
    }

    /// <summary>Looks at the match anew. A line stays until it can have been read; a goal does not wait for that.</summary>
    /// <param name="seconds">Real time since the last look.</param>
    public void Refresh(double seconds)
    {
        stood += seconds;
        if (commentary.updateCommentary() is { } said && (said.text != "" || next == null))
            next = said;
        if (next != null && (next.flashing || stood >= (next.text == "" ? LongestTime : LeastTime)))
            Show(next);
    }

    private void Show(cCommentaryRes said)
    {
        next = null;
        if (said.text == line.Text)
            return;
        stood = 0;
        (IsVisible, line.Text) = (said.text != "", said.text);
        minute.Text = ((int)match.Controller.Clock / 60 + 1).ToString(CultureInfo.InvariantCulture);
        var side = match.PaintOf(said.side);
        var (fill, ink) = said.card switch
        {
            IncidentType.YellowCard => (Paint.Gold, Paint.Ink),
            IncidentType.SecondYellowCard or IncidentType.RedCard => (Paint.Neg, Paint.Ink),
            _ => (side.Fill, side.On),
        };
        (tab.Background, minute.Foreground) = (fill, ink);
        if (said.flashing)
            (Background, line.Foreground) = (fill, ink);
        else
            (Background, line.Foreground) = (Paint.OverScene, Paint.Chalk);
    }
}
