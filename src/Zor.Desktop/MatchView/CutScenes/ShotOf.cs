namespace Zor.Desktop;

/// <summary>What a shot of a scene is about.</summary>
enum ShotOf
{
    /// <summary>The ground as a whole; places count from the centre spot.</summary>
    Ground,

    /// <summary>The captain of those who have won, or of the home side.</summary>
    Winner,

    /// <summary>One of those who have lost.</summary>
    Loser,
}
