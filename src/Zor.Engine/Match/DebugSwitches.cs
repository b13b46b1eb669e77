namespace ME;

/// <summary>Switches that turn single rules of the engine on and off while it is being worked on.</summary>
public sealed class DebugSwitches
{
    /// <summary>Formations answer the opponents' shape, and nobody is sent on top of it to close a man down.</summary>
    public bool debugFormationsFromOppositionPositions = true;
    public bool debugMarkingEnabled = true;
    public bool debugPressurePOBEnabled = true;
    public bool debugNoOffsides;

    /// <summary>Either keeps the away side's outfield players from passing.</summary>
    public bool debugNoBotPass;
    public bool debugKnobbleBots;

    // Kicks go exactly where they are aimed.
    public bool debugNoCrossError;
    public bool debugNoLongBallError;
    public bool debugNoSpaceBallError;
    public bool debugNoPassError;
    public bool debugNoShotError;
    public bool debugNoShotCurl;

    /// <summary>Nobody moves but the tagged man, who goes to the target if there is one.</summary>
    public bool debugStandstill;
    public cPlayer? taggedPlayer;
    public v3d? refTarget;

    /// <summary>Where the next kick goes, whatever the player would have done.</summary>
    public v3d? orderedKick;

    /// <summary>What becomes of every challenge by a side, home before away.</summary>
    public DebugFouls[] debugForceFouls = new DebugFouls[2];
    public DebugInjuries debugForceInjuries;

    /// <summary>Every foul counts as if it had happened in the penalty area.</summary>
    public bool debugForcePenalty;

    /// <summary>Play ends as soon as somebody has the ball, and penalties decide, whatever the score.</summary>
    public bool debugTriggerShootout;

    /// <summary>The restart that is wanted next; it is brought about as soon as the ball is with a side that can.</summary>
    public DebugSpot? debugSpot;

    /// <summary>The side that gets it.</summary>
    public TeamID debugSpotSide;

    /// <summary>The away side does not slide into anybody.</summary>
    public bool debugNoBotSlide;

    /// <summary>Nobody waits for the ball to be fetched.</summary>
    public bool debugDeadballSpeedup = true;

    /// <summary>How fast a watched match goes by, whatever else decides its pace.</summary>
    public float debugGameSpeed = 1f;

    /// <summary>Looks for no moments worth watching.</summary>
    public bool debugSpeedThrough;

    /// <summary>Loads every saved state again before the next is made; the match must come out the same.</summary>
    public bool debugReloadStates;

    /// <summary>After every so many states shown, throws away what was made ahead; the match must come out the same.</summary>
    public int debugRollBacks;
}
