namespace Zor.Desktop;

/// <summary>What a shot of a scene is about.</summary>
enum ShotOf
{
    /// <summary>The whole stadium; places are measured from the centre spot.</summary>
    Ground,

    /// <summary>The captain of the winners, or of the home side if nobody has won.</summary>
    Winner,

    /// <summary>A player of the losing side.</summary>
    Loser,
}
