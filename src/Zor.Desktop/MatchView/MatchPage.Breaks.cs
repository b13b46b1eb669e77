using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <remarks>The moments in which the match waits for the user, and the changes to his side.</remarks>
public sealed partial class MatchPage
{
    private void Notice()
    {
        var controller = match!.Controller;
        var now = (controller.Break, controller.BreakName, controller.IsResultShown);
        if (now == noticed)
            return;
        noticed = now;
        bool compact = Stage.GetCompact(this);
        // Whom the user has lost, and whether his last changes were lost with him.
        string lost = controller.Break switch
            {
                MatchBreak.Injury => Named(controller.IsBreakForKnock ? "match-knock" : "match-injured"),
                MatchBreak.SendingOff => Named("match-sent-off"),
                _ => "",
            },
            dropped = lost != "" && controller.AreChangesDropped ? Translation.GetText("match-tactics-dropped") : "";
        whyNow = Written.Sentences(lost, dropped);
        notice.Child = now switch
        {
            (_, _, true) => new MatchNotice(
                Translation.GetText("full-time"),
                MatchNotice.Tie(controller),
                compact,
                MatchNotice.Figures(match),
                Primary("match-to-report", End).Id("ToReport")
            )
            {
                // In the corner, so that the celebration in the middle can be seen.
                HorizontalAlignment = HorizontalAlignment.Right,
                VerticalAlignment = VerticalAlignment.Bottom,
                Margin = new Thickness(compact ? 16 : 24),
            },
            (MatchBreak.None, _, _) => null,
            (MatchBreak.Injury or MatchBreak.SendingOff, _, _) => Lost(),
            (MatchBreak.HalfTime, _, _) => Break("half-time"),
            _ => Break("extra-time"),
        };
        var question = notice.Child;
        // The tactics open by themselves, once in each break. The notice is what the user finds when he leaves them.
        if ((now.Break, now.BreakName) != opened)
        {
            opened = (now.Break, now.BreakName);
            if (now.Break != MatchBreak.None)
            {
                OpenTactics(null);
                question = tactics;
            }
        }
        // Moves the keyboard focus to the main answer, so that it does not begin at the edge of the picture.
        if (question != null)
            Dispatcher.UIThread.Post(
                () => question.GetVisualDescendants().OfType<Button>().FirstOrDefault(IsMain)?.Focus(),
                DispatcherPriority.Loaded
            );

        // After an injury or a sending-off, the main button makes a change. In a break, it goes on with the match.
        MatchNotice Lost() =>
            new(
                lost,
                dropped,
                compact,
                null,
                Plain("match-play-on", controller.EndBreak).Id("PlayOn"),
                Primary("match-change-side", () => OpenTactics(null))
            )
            {
                // At the bottom, so that the player and those around him can be seen above it.
                VerticalAlignment = VerticalAlignment.Bottom,
                Margin = new Thickness(0, 0, 0, compact ? 92 : 116),
            };

        string Named(TextKey key) => Translation.GetText(key, ("Player", controller.BreakName));

        MatchNotice Break(TextKey title) =>
            new(
                Translation.GetText(title),
                MatchNotice.Tie(controller),
                compact,
                MatchNotice.Figures(match),
                Plain("tactics", () => OpenTactics(null)),
                Primary(GoOn(controller.Break), controller.EndBreak).Id("PlayOn")
            );
    }

    private static TextKey GoOn(MatchBreak now) =>
        now switch
        {
            MatchBreak.None => "continue",
            MatchBreak.HalfTime => "match-second-half",
            _ => "match-play-on",
        };

    private Button TacticsButton(bool compact)
    {
        var line = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 8,
            Children =
            {
                new GameIcon { Icon = "Strategy", Size = 20 },
                new TextBlock { Text = Translation.GetText("tactics"), VerticalAlignment = VerticalAlignment.Center },
                pending,
            },
        };
        var button = new Button
        {
            Classes = { "primary" },
            Height = compact ? 36 : 44,
            Content = line,
        }.Id("TacticsBtn");
        Avalonia.Automation.AutomationProperties.SetName(button, Translation.GetText("tactics"));
        button.OnPress(() => OpenTactics(null));
        return button;
    }

    /// <summary>Why the tactics have opened in the middle of a half: whom the user has lost.</summary>
    private string whyNow = "";

    /// <summary>Lays the open tactics out anew for a window of another size.</summary>
    private Action<bool>? fitTactics;

    /// <summary>Shows which changes can be made to the open tactics now.</summary>
    private Action? offerTactics;

    /// <param name="prepare">Changes the side before the user sees it. He then confirms the change or takes it back.</param>
    private void OpenTactics(Action? prepare, bool showsOpponent = false)
    {
        if (match is not { Controller: { HasFinishedMatch: false, AreTacticsOpen: true } controller })
            return;
        AnalyticsController.LogEvent("matchTacticsOpened");
        controller.PauseGame();
        var side = TacticsController.MatchTactics = new MatchTactics(controller);
        bool compact = false;
        var board = new TacticsBoard(side, match);
        if (prepare != null)
            board.Instructions.ShowChange(prepare);
        var content = new Decorator();
        var other = new Button { Classes = { "large" }, [DockPanel.DockProperty] = Dock.Left }.Id("ShowOpponent");
        other.OnPress(() => ShowSide(content.Child == board));
        var figures = Plain("stats", Back).Id("ShowFigures");
        var cancel = Plain(side.IsPending ? "match-withdraw" : "cancel", Cancel).Id("CancelTactics");
        var reset = Plain("reset", Reset).Id("ResetTactics");
        var confirm = Primary("match-confirm-tactics", () => LeaveTactics(side.HasChanges ? side : null)).Id("ConfirmTactics");
        var buttons = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 12,
            Children = { figures, cancel, reset, confirm },
            [DockPanel.DockProperty] = Dock.Right,
        };
        var why = new TextBlock
        {
            Text = whyNow,
            Margin = new Thickness(16, 0),
            TextWrapping = TextWrapping.Wrap,
            VerticalAlignment = VerticalAlignment.Center,
        };
        tactics.Children.Add(new Border { Background = Paint.Bg });
        var foot = new DockPanel { Children = { other, buttons, why }, [DockPanel.DockProperty] = Dock.Bottom };
        var sheet = new DockPanel { Children = { foot, content } };
        tactics.Children.Add(sheet);
        ShowSide(showsOpponent);
        (fitTactics, offerTactics) = (Fit, Offer);
        Fit(Stage.GetCompact(this));
        BackButtonAction.SetBackBtnFunction(Back);
        if (window?.FocusManager?.GetFocusedElement().IsRinged() == true)
            Dispatcher.UIThread.Post(() => KeyPlace.Begin(sheet), DispatcherPriority.Loaded);

        void Fit(bool isCompact)
        {
            compact = isCompact;
            double margin = compact ? 16 : 24;
            sheet.Margin = new Thickness(margin, compact ? 92 : 136, margin, margin);
            foot.Margin = new Thickness(0, compact ? 12 : 16, 0, 0);
            board.Draw(compact);
            ShowSide(content.Child != board);
        }

        void Offer()
        {
            bool hasChanges = side.HasChanges;
            confirm.Content = Translation.GetText(hasChanges ? "match-confirm-tactics" : GoOn(controller.Break));
            figures.IsVisible = !hasChanges && controller.Break is not (MatchBreak.None or MatchBreak.Injury or MatchBreak.SendingOff);
            // If the match waits for the user, he must answer and can't cancel.
            (reset.IsVisible, cancel.IsVisible) = (hasChanges, side.IsPending || hasChanges && controller.Break == MatchBreak.None);
        }

        void ShowSide(bool isOpponent)
        {
            content.Child = isOpponent ? new OpponentSheet(match, compact) : board;
            other.Content = Translation.GetText(isOpponent ? "match-own-side" : "opposition");
        }

        void Back()
        {
            bool hadChanges = side.HasChanges;
            CloseTactics();
            // In a break, the match still waits for an answer. It is asked for again, with the focus.
            controller.UnPauseGame();
            noticed = null;
            if (hadChanges)
                Helpers.ShowToast(Translation.GetText("match-tactics-dropped"));
        }

        void Cancel()
        {
            // The players have not adopted the last changes yet, and now never will.
            controller.match.clearPendingTactics(controller.homeAway);
            // Whoever takes something back in a break has not said that the match goes on.
            if (controller.Break == MatchBreak.None)
                LeaveTactics(null);
            else
                Back();
        }

        void Reset()
        {
            side.Reset();
            board.Draw(compact);
        }
    }

    /// <param name="side">The tactics that the user has confirmed; null if he leaves everything as it was.</param>
    private void LeaveTactics(MatchTactics? side)
    {
        if (side != null && !side.Submit())
        {
            Helpers.ShowToast(Translation.GetText("match-tactics-refused"), ToastKind.Bad);
            return;
        }
        CloseTactics();
        var controller = match!.Controller;
        // Between the halves, the changes take effect before the players come out again, so there is nothing to announce.
        if (side is { IsPending: true } && controller.Break == MatchBreak.None && !controller.match.endOfHalf())
            Helpers.ShowToast(Translation.GetText("match-tactics-pending"));
        // In a break, this was the user's answer.
        controller.EndBreak();
        controller.UnPauseGame();
    }

    private void CloseTactics()
    {
        tactics.Children.Clear();
        (fitTactics, offerTactics) = (null, null);
        TacticsController.MatchTactics = null;
        BackButtonAction.ResetBackBtnFunction();
    }

    private static Button Primary(TextKey key, Action press) => Pose.Button(Translation.GetText(key), press, "primary", "large");

    private static Button Plain(TextKey key, Action press) => Pose.Button(Translation.GetText(key), press, "large");
}
