using Zor.Core;

namespace ME;

/// <summary>A tie that would need a shoot-out ends level.</summary>
[Pending("The penalty shoot-out.")]
public static class MissingShootout
{
    internal static cPlayResult Run(cMatch match) => new()
    {
        t = 0.1f,
        engineState = engineStates.MATCH_END,
        engineStateInfo = new StateInfo { type = "" },
        teamInPlay = match.teamInPlay,
        action = actions.NONE,
        playerOnBall = match.playerOnBall,
    };
}
