namespace Zor.World;

/// <summary>One strip of a club.</summary>
public sealed class Kit
{
    public string Colour1 { get; set; } = "";

    public string Colour2 { get; set; } = "";

    /// <summary>The design; <see cref="Club.GetKitStyle"/> tells its pattern.</summary>
    public short KitID { get; set; }

    public string KitDesignFilename { get; set; } = "";

    public string ShortsColour1 { get; set; } = "";

    public string ShortsColour2 { get; set; } = "";

    public byte ShortsID { get; set; }
}
