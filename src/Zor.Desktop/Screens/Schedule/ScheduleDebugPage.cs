using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The calendar of the whole world among the pages of a career, for developers.</summary>
[Screen(Constants.SCHEDULE_DEBUG_SCREEN)]
public sealed class ScheduleDebugPage : GamePage
{
    protected override Control Draw(bool compact) => new ScheduleDebugScreen(compact);
}
