using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Stands in the place of a page that cannot be shown, with the ways on from there.</summary>
public sealed class FaultNote : Panel
{
    public FaultNote()
    {
        var title = new Button
        {
            Content = Translation.GetText("to-title-page"),
            Classes = { "quiet" },
            HorizontalAlignment = HorizontalAlignment.Center,
            Margin = new Thickness(0, 4, 0, 0),
        }.Id("TitleBtn");
        title.OnPress(GoToTitle);
        var note = new EmptyNote
        {
            Title = Translation.GetText("page-fault"),
            Advice = Translation.GetText("page-fault-text"),
            MaxWidth = 560,
        }.With(Translation.GetText("report-a-bug"), BugReportModal.Show);
        note.Children.Add(title);
        Children.Add(note);
    }

    /// <summary>Goes to the title page. If a career is open, the player is asked first and can save it.</summary>
    private static void GoToTitle()
    {
        if (UI.Current != null)
            LeaveCareer.Confirm();
        else
            Stage.Current?.Page.Show(new LandingPage());
    }
}
