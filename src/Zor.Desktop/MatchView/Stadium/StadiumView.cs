namespace Zor.Desktop;

/// <summary>Where the camera stands in the ground.</summary>
public enum StadiumView
{
    /// <summary>On the balcony of the main stand; it follows the ball.</summary>
    Main,

    /// <summary>On the pitch, before the people.</summary>
    Stand,

    Goal,

    /// <summary>High in a corner.</summary>
    Roof,
}
