namespace Zor.World;

/// <summary>Why a saved career cannot be opened.</summary>
public enum SaveFault
{
    Damaged,

    /// <summary>A later version of the game has written it.</summary>
    TooNew,

    /// <summary>The system does not let the game read the file at the moment.</summary>
    OutOfReach,
}
