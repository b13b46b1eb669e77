namespace Zor.Desktop;

/// <summary>How more and more of a sprite is shown as its fill grows.</summary>
public enum SpriteFill
{
    Whole,

    /// <summary>From left to right.</summary>
    Horizontal,

    /// <summary>Clockwise from the top.</summary>
    Radial,
}
