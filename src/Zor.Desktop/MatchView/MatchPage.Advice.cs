using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <remarks>What the buttons beside the assistant's advice do.</remarks>
public sealed partial class MatchPage : IAdviceWindow
{
    /// <summary>A drawing of the problem that the assistant speaks of, shown while the match stands still.</summary>
    private readonly Decorator issue = new();

    void IAdviceWindow.OpenTactics(Action? prepare)
    {
        CloseIssue();
        OpenTactics(prepare);
    }

    void IAdviceWindow.ShowIssue(PitchIssue shown)
    {
        if (match?.Controller is not { HasFinishedMatch: false } controller)
            return;
        controller.PauseGame();
        issue.Child = new IssuePitch(
            match,
            shown,
            controller.Assistant.Advice.Shown?.GetMessageToDisplay() ?? "",
            Stage.GetCompact(this),
            () =>
            {
                CloseIssue();
                controller.UnPauseGame();
            }
        );
    }

    void IAdviceWindow.ShowOpponent()
    {
        CloseIssue();
        OpenTactics(null, showsOpponent: true);
    }

    private void CloseIssue() => issue.Child = null;

    private AdvicePanel Advice(bool compact, double margin, double bottom)
    {
        var assistant = match!.Controller.Assistant;
        assistant.Window = this;
        return new AdvicePanel(assistant, compact, CloseIssue) { Margin = new Thickness(0, 0, margin, bottom) };
    }
}
