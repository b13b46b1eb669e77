namespace Zor.Desktop;

/// <summary>How a sprite is uncovered as its fill grows.</summary>
public enum SpriteFill
{
    Whole,

    /// <summary>From left to right.</summary>
    Horizontal,

    /// <summary>Clockwise from the top.</summary>
    Radial,
}
