namespace Zor.Desktop;

/// <summary>The places in the stadium where the camera can stand.</summary>
public enum StadiumView
{
    /// <summary>On the balcony of the main stand; it follows the ball.</summary>
    Main,

    /// <summary>On the pitch, in front of the spectators.</summary>
    Stand,

    Goal,

    /// <summary>High in a corner.</summary>
    Roof,
}
