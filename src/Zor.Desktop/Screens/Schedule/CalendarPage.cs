using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The season of the user's team or of another one. A user without a job sees that of his last club.</summary>
[Screen(Constants.SCHEDULE_GRID_SCREEN), Screen(Constants.UNMANAGED_SCHEDULE_SCREEN, IsAboutOne = true)]
public sealed class CalendarPage : GamePage
{
    protected override Control Draw(bool compact) =>
        new ClubCalendar(SubjectTeam ?? (UI.IsClubMode ? Game.LastUserClub!.ClubID : Looks.Own().Id), compact, Change);

    /// <summary>A new friendly may be the next match, which the Continue button names.</summary>
    private void Change()
    {
        RedrawInPlace();
        Hub.WhenFree(Hub.Frame.Refresh);
    }
}
