using Zor.Core;
using Zor.Desktop;

namespace Zor.Tools;

/// <remarks>Plays like a new player who follows the guide.</remarks>
public sealed partial class ZorBot
{
    /// <summary>Whether the guide for new players has ended.</summary>
    private bool HasArrived => plan.Follows && driver.Look(() => UI.Current?.g_currentscreen) == Constants.MATCH_REPORT_SCREEN;

    /// <summary>Presses what the guide points at. If it points at several things, the last one that can be pressed is used.</summary>
    private void Follow()
    {
        var targets = driver.Look(() => UI.Current?.Frame.Guide.Targets ?? []);
        if (targets.LastOrDefault(driver.IsInteractable) is { } target)
            driver.Click(target);
        else
            report.Find($"the guide leaves a newcomer alone at {Where()}");
    }
}
