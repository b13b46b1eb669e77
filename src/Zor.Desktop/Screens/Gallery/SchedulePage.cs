using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The calendar of a running career.</summary>
public sealed class SchedulePage : IGalleryPage
{
    private ScheduleDebugScreen? screen;

    public string Name => "Schedule";

    public int Order => 205;

    public IReadOnlyList<GalleryScene> Scenes => [new("match", () => screen?.OpenFirst()), new("match ahead", OpenNext)];

    public Control Wide() => Make(compact: false);

    public Control Compact() => Make(compact: true);

    private void OpenNext()
    {
        screen?.drawFixturesList(Game.GetInstance().g_season.Schedule.UnplayedScheduleDateForCustomer);
        screen?.OpenFirst();
    }

    private Control Make(bool compact)
    {
        screen = null;
        try
        {
            SampleCareer.Open();
            return screen = new ScheduleDebugScreen(compact);
        }
        catch (WorldDataException fault)
        {
            return SampleCareer.Refusal(fault);
        }
    }
}
