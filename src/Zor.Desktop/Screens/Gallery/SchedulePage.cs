using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>The calendar of a running career.</summary>
public sealed class SchedulePage() : CareerPage("Schedule", Constants.SCHEDULE_DEBUG_SCREEN, 205)
{
    public override IReadOnlyList<GalleryScene> Scenes => [new("match", () => Screen.OpenFirst()), new("match ahead", OpenNext)];

    private static ScheduleDebugScreen Screen => UI.GetInstance().Frame.GetVisualDescendants().OfType<ScheduleDebugScreen>().First();

    private static void OpenNext()
    {
        Screen.drawFixturesList(Game.GetInstance().g_season.Schedule.UnplayedScheduleDateForCustomer);
        Screen.OpenFirst();
    }
}
