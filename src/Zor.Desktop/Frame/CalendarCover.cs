using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// Covers the page while the days pass, and shows the date, a tip and the matches of the day. The last results stay a moment longer, but
/// don't block the page.
/// </summary>
public sealed class CalendarCover : Border
{
    private const double Patience = .2;
    private const int LineHeight = 32,
        LineWithNote = 44;

    private readonly TextBlock day = new TextBlock { Classes = { "xl" }, HorizontalAlignment = HorizontalAlignment.Center }.Id("Game Date");
    private readonly TextBlock tip = new TextBlock
    {
        Classes = { "t2", "wrap" },
        HorizontalAlignment = HorizontalAlignment.Center,
        TextAlignment = Avalonia.Media.TextAlignment.Center,
    }.Id("DefaultText");
    private readonly StackPanel matches = new StackPanel { IsVisible = false }.Id("MatchDayResultsFixtures");
    private readonly Border card;
    private PassingDay? shown;
    private double shownAt;
    private Routine? waiting;
    private Action? afterwards;

    public CalendarCover()
    {
        Node.SetId(this, "LoadSpinner");
        IsVisible = false;
        card = new Border
        {
            Classes = { "menu" },
            Width = 480,
            Padding = new Thickness(32, 28),
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
            Child = new StackPanel { Spacing = 12, Children = { day, matches, tip } },
        };
        Child = card;
    }

    /// <summary>Whether the last results stay over the page, so that the user can read them.</summary>
    public bool IsLeftToRead => IsVisible && !IsHitTestVisible;

    private double Left => shown == null ? 0 : shownAt + shown.Seconds - Routines.Current.RealTime;

    public void ShowDate(DateTime date) => day.Text = TimeDateHelpers.FormatDayAndMonth(date);

    /// <summary>Shows a tip, or what the player waits for, which ends in dots.</summary>
    public void ShowTip(string text)
    {
        tip.Text = text;
        if (matches.IsVisible)
            ShowTipWithMatches();
    }

    /// <summary>
    /// Shows the matches of a day. Results stay until there has been time to read them, even if the next matches are due.
    /// </summary>
    public void ShowMatches(PassingDay passing)
    {
        if (!passing.IsPlayed && shown is { IsPlayed: true } && Left > 0)
            return;
        (shown, shownAt) = (passing, Routines.Current.RealTime);
        matches.Children.Clear();
        matches.Children.Add(
            new TextBlock
            {
                Classes = { "sub" },
                Text = passing.Title,
                HorizontalAlignment = HorizontalAlignment.Center,
            }
        );
        foreach (var (competition, fixtures) in passing.Groups)
        {
            matches.Children.Add(
                new TextBlock
                {
                    Classes = { "small", "bold", "t3" },
                    Text = competition,
                    HorizontalAlignment = HorizontalAlignment.Center,
                    Margin = new Thickness(0, 12, 0, 4),
                }
            );
            foreach (var fixture in fixtures)
            {
                var line = new ScoreLine { Height = fixture.Note == null ? LineHeight : LineWithNote };
                line.Show(fixture);
                matches.Children.Add(line);
            }
        }
        (matches.IsVisible, card.Width) = (true, 640);
        ShowTipWithMatches();
    }

    /// <param name="reason">What the player waits for.</param>
    public void Begin(string reason)
    {
        // A save after some days leaves the results of those days to be read.
        if (IsVisible && shown is { IsPlayed: true } && Left > 0)
        {
            waiting?.Stop();
            IsHitTestVisible = true;
            return;
        }
        Forget();
        ShowDate(Game.GetInstance().CurrentDate);
        tip.Text = reason + "...";
        (IsVisible, Background, card.Opacity) = (true, Paint.None, 0);
        waiting = Routines.Current.After(Patience, () => card.Opacity = 1, this);
    }

    /// <summary>Frees the page. Results that are still to be read stay over it for a while.</summary>
    public void End()
    {
        waiting?.Stop();
        if (shown is not { IsPlayed: true } || Left <= 0)
        {
            Forget();
            return;
        }
        // The results name their own day, and the calendar has moved on from it.
        (IsHitTestVisible, card.Opacity, day.IsVisible) = (false, 1, false);
        waiting = Routines.Current.After(Left, EndResults, this);
    }

    /// <summary>Does something once the last results have had their time; not at all if the player goes on before.</summary>
    public void AfterResults(Action action) => afterwards = action;

    /// <summary>Removes the results before their time is over, when the player goes on.</summary>
    public void Dismiss()
    {
        if (IsLeftToRead)
            Forget();
    }

    /// <summary>
    /// Below the matches, only a tip is shown, not the reason for waiting. The matches stay long enough for the tip to be read, too.
    /// </summary>
    private void ShowTipWithMatches() => tip.IsVisible = tip.Text?.EndsWith("...", StringComparison.Ordinal) == false;

    private void EndResults()
    {
        var action = afterwards;
        Forget();
        action?.Invoke();
    }

    private void Forget()
    {
        waiting?.Stop();
        (shown, afterwards) = (null, null);
        (IsVisible, IsHitTestVisible, day.IsVisible, matches.IsVisible, tip.IsVisible, card.Width) = (false, true, true, false, true, 480);
    }
}
