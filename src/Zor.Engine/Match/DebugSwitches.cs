namespace ME;

/// <summary>Switches with which a developer turns single rules of the engine on and off.</summary>
public sealed class DebugSwitches
{
    /// <summary>The teams' shapes alone deal with the opponents: no player is sent separately to close a man down.</summary>
    public bool debugFormationsFromOppositionPositions = true;
    public bool debugMarkingEnabled = true;
    public bool debugPressurePOBEnabled = true;
    public bool debugNoOffsides;

    /// <summary>Each of these two keeps the away side's outfield players from passing.</summary>
    public bool debugNoBotPass;
    public bool debugKnobbleBots;

    // Each of these makes one kind of kick go exactly where it is aimed.
    public bool debugNoCrossError;
    public bool debugNoLongBallError;
    public bool debugNoSpaceBallError;
    public bool debugNoPassError;
    public bool debugNoShotError;
    public bool debugNoShotCurl;

    /// <summary>Every player stands still except taggedPlayer, who runs to refTarget if there is one.</summary>
    public bool debugStandstill;
    public cPlayer? taggedPlayer;
    public v3d? refTarget;

    /// <summary>Where the next kick goes, instead of what the player would have done.</summary>
    public v3d? orderedKick;

    /// <summary>How the referee judges every challenge by a side, home before away.</summary>
    public DebugFouls[] debugForceFouls = new DebugFouls[2];
    public DebugInjuries debugForceInjuries;

    /// <summary>Every foul counts as if it had happened in the penalty area.</summary>
    public bool debugForcePenalty;

    /// <summary>Ends play as soon as a player has the ball, and goes on with a penalty shoot-out, whatever the score.</summary>
    public bool debugTriggerShootout;

    /// <summary>The restart to force next; it comes as soon as a side that can cause it has the ball.</summary>
    public DebugSpot? debugSpot;

    /// <summary>The side that gets the forced restart.</summary>
    public TeamID debugSpotSide;

    /// <summary>The away side does not slide into anybody.</summary>
    public bool debugNoBotSlide;

    /// <summary>Nobody waits for the ball to be fetched.</summary>
    public bool debugDeadballSpeedup = true;

    /// <summary>How fast a watched match goes by, whatever else decides its pace.</summary>
    public float debugGameSpeed = 1f;

    /// <summary>Switches off the search for highlights.</summary>
    public bool debugSpeedThrough;

    /// <summary>Loads every saved state again before the next is made; the match must come out the same.</summary>
    public bool debugReloadStates;

    /// <summary>After every so many states shown, throws away the states made ahead; the match must come out the same.</summary>
    public int debugRollBacks;
}
