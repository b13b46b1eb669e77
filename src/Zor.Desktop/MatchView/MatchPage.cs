using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The user's match: the pitch over the whole window, and at its edges what he wants to know and do.</summary>
[Screen(Constants.MATCH_SCREEN, IsFullWindow = true, HasContinue = false)]
public sealed class MatchPage : GamePage
{
    private WatchedMatch? match;
    private IMatchScene? scene;
    private ScoreBar? score;
    private SpeedBar? speeds;
    private Button? end;
    private TopLevel? window;

    protected override void OnOpened()
    {
        if (Subject is SeController controller && controller != match?.Controller)
            match = new WatchedMatch(controller);
    }

    protected override Control Draw(bool compact)
    {
        if (match == null)
            return new EmptyNote { Title = Translation.GetText("no-match-today") }.With(Translation.GetText("back"), Hub.BackButton);
        scene?.Close();
        scene = MatchScenes.Create(match, MatchSettings.View);
        double margin = compact ? 16 : 24;
        score = new ScoreBar(match, compact);
        speeds = new SpeedBar(match.Controller, compact) { Margin = new Thickness(margin) };
        end = new Button { Height = compact ? 40 : 48, Margin = new Thickness(margin), HorizontalAlignment = HorizontalAlignment.Right, VerticalAlignment = VerticalAlignment.Top }.Id("SkipToEnd");
        end.OnPress(End);
        var page = new Panel { Children = { scene.View, score, speeds, end } };
        Refresh(0);
        return page;
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        window = TopLevel.GetTopLevel(this);
        window?.AddHandler(KeyDownEvent, OnKey, Avalonia.Interactivity.RoutingStrategies.Bubble);
        Routines.Current.Start(Play(), this);
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        window?.RemoveHandler(KeyDownEvent, OnKey);
        scene?.Close();
        base.OnDetachedFromVisualTree(e);
    }

    private IEnumerable<Wait> Play()
    {
        while (true)
        {
            yield return Wait.NextFrame;
            Refresh(Routines.Current.RealFrameTime);
        }
    }

    private void Refresh(double seconds)
    {
        if (match == null || Hub.IsBusy)
            return;
        match.Advance(seconds);
        scene?.Draw(match, seconds);
        score?.Refresh();
        speeds?.Refresh();
        if (end != null)
        {
            end.Content = Translation.GetText(match.Controller.HasFinishedMatch ? "continue" : "match-skip-to-end");
            end.Classes.Set("primary", match.Controller.HasFinishedMatch);
        }
    }

    /// <summary>To the final whistle, and from there to the report.</summary>
    private void End()
    {
        if (match?.Controller is not { } controller)
            return;
        match = null;
        _ = Core.Background.Watch(Hub.Work(() =>
        {
            controller.PlayToEnd();
            controller.LoadBackToMainMenu();
        }));
    }

    private void OnKey(object? sender, KeyEventArgs e)
    {
        if (e.Handled || speeds == null || ModalController.Instance.IsModalDisplayed)
            return;
        if (e.Key == Key.Space)
            speeds.TogglePause();
        else if (e.Key is >= Key.D1 and <= Key.D5)
            speeds.SetSpeed(e.Key - Key.D1);
        else
            return;
        e.Handled = true;
    }
}
