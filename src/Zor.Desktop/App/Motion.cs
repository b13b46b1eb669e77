namespace Zor.Desktop;

/// <summary>How long things take to come and go. With less motion nothing travels, and a short fade is all.</summary>
public static class Motion
{
    private const double Brief = .1;

    /// <summary>Whether the player has asked for less motion.</summary>
    public static bool Less { get; set; }

    public static double Menu => Less ? Brief : .14;

    public static double Page => Less ? Brief : .2;

    public static double DialogIn => Less ? Brief : .24;

    public static double DialogOut => Less ? Brief : .16;

    /// <summary>How long bars and numbers take to grow from their old value.</summary>
    public static double Count => Less ? 0 : .6;

    /// <summary>A distance to travel while fading in.</summary>
    public static double Travel(double units) => Less ? 0 : units;
}
