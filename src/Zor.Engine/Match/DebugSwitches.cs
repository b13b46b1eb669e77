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

    /// <summary>Looks for no moments worth watching.</summary>
    public bool debugSpeedThrough;

    /// <summary>Loads every saved state again before the next is made; the match must come out the same.</summary>
    public bool debugReloadStates;

    /// <summary>After every so many states shown, throws away what was made ahead; the match must come out the same.</summary>
    public int debugRollBacks;
}
