using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The season of the user's team, or of another that the page was opened for. Who has been sacked looks on from outside.</summary>
[Screen(Constants.SCHEDULE_GRID_SCREEN), Screen(Constants.UNMANAGED_SCHEDULE_SCREEN, IsAboutOne = true)]
public sealed class CalendarPage : GamePage
{
    protected override Control Draw(bool compact) =>
        new ClubCalendar(SubjectTeam ?? (UI.IsClubMode ? Game.LastUserClub!.ClubID : Looks.Own().Id), compact, Change);

    /// <summary>The next match stands on "Continue", too.</summary>
    private void Change()
    {
        Redraw();
        Hub.WhenFree(Hub.Frame.Refresh);
    }
}
