using Avalonia;
using Avalonia.Animation;
using Avalonia.Controls;
using Avalonia.Layout;
using ME;

namespace Zor.Desktop;

/// <summary>The name of the scorer, shown beside the picture of his celebration.</summary>
public sealed class GoalCaption : Border
{
    private const double Delay = .5;

    private readonly WatchedMatch match;
    private readonly bool compact;
    private ScoreEvent? shown;
    private double waited;

    public GoalCaption(WatchedMatch match, bool compact)
    {
        (this.match, this.compact) = (match, compact);
        shown = Last;
        Classes.Add("overScene");
        (HorizontalAlignment, VerticalAlignment, ClipToBounds, IsHitTestVisible, Opacity) = (
            HorizontalAlignment.Left,
            VerticalAlignment.Bottom,
            true,
            false,
            0
        );
        Transitions = [new DoubleTransition { Property = OpacityProperty, Duration = TimeSpan.FromMilliseconds(240) }];
    }

    private ScoreEvent? Last => match.Controller.Events.AllEvents.OfType<ScoreEvent>().LastOrDefault();

    /// <param name="seconds">Real time since the last call.</param>
    public void Refresh(double seconds)
    {
        bool celebrates = match.Controller.match.Shown.engineState is engineStates.GOAL or engineStates.GOAL_CELEBRATION;
        if (Last is { } goal && goal != shown && celebrates && !match.Controller.InFastMode)
        {
            waited += seconds;
            if (waited >= Delay)
                Show(goal);
        }
        else if (!celebrates || match.Controller.IsInReplay)
        {
            (shown, waited, Opacity) = (Last, 0, 0);
        }
    }

    private void Show(ScoreEvent goal)
    {
        (shown, waited) = (goal, 0);
        bool isFriendly =
            match.Controller.MatchdayData.coreFixture is { } fixture
            && (!fixture.IsClubMode || !GameTimeConcernsCalculator.IsCompetitiveMatch(fixture.competitiontype));
        var caption = HighlightInfoDisplay.For(match.Controller.Events, goal, isFriendly);
        var paint = match.PaintOf(caption.side);
        double face = compact ? 88 : 120;
        var words = new StackPanel
        {
            Margin = new Thickness(compact ? 18 : 28, 0),
            VerticalAlignment = VerticalAlignment.Center,
            Spacing = 2,
            Children =
            {
                new TextBlock { Classes = { "panelTitle", "t2" }, Text = caption.eventName },
                new TextBlock { Classes = { "title" }, Text = caption.playerName },
            },
        };
        if (caption.otherDetails != "")
            words.Children.Add(new TextBlock { Classes = { "bold" }, Text = caption.otherDetails });
        Child = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Children =
            {
                new Border
                {
                    Background = paint.Fill,
                    Child = new Picture(match.Portrait(Game.playerData(caption.playerID), caption.side), face),
                },
                words,
            },
        };
        Opacity = 1;
    }
}
