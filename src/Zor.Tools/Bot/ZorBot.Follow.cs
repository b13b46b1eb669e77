using Zor.Core;
using Zor.Desktop;

namespace Zor.Tools;

/// <remarks>As a newcomer who does what he is told.</remarks>
public sealed partial class ZorBot
{
    /// <summary>Whether the guide has done its work.</summary>
    private bool HasArrived => plan.Follows && driver.Look(() => UI.Current?.g_currentscreen) == Constants.MATCH_REPORT_SCREEN;

    /// <summary>Presses what the guide points at: of several things the last that can be pressed.</summary>
    private void Follow()
    {
        var targets = driver.Look(() => UI.Current?.Frame.Guide.Targets ?? []);
        if (targets.LastOrDefault(driver.IsInteractable) is { } target)
            driver.Click(target);
        else
            report.Find($"the guide leaves a newcomer alone at {Where()}");
    }
}
