using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <remarks>Opens the analysis of the match, which stands still meanwhile.</remarks>
public sealed partial class MatchPage
{
    private void OpenAnalysis()
    {
        if (match == null || tactics.Children.Count > 0)
            return;
        match.Controller.PauseGame();
        bool compact = Stage.GetCompact(this);
        double margin = compact ? 16 : 24;
        var close = Plain("close", CloseAnalysis).Id("CloseAnalysis");
        close.Classes.Remove("large");
        tactics.Children.Add(new Border { Background = Paint.Bg });
        tactics.Children.Add(
            new AnalysisSheet(match, compact, close) { Margin = new Thickness(margin, compact ? 92 : 136, margin, margin) }
        );
        BackButtonAction.SetBackBtnFunction(CloseAnalysis);
    }

    private void CloseAnalysis()
    {
        tactics.Children.Clear();
        BackButtonAction.ResetBackBtnFunction();
        match?.Controller.UnPauseGame();
    }
}
