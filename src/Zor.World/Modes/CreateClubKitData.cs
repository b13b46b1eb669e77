namespace Zor.World;

/// <summary>A strip of the club that the user made.</summary>
public sealed class CreateClubKitData
{
    public string PrimColour { get; set; } = "#FFFFFF";

    public string SecColour { get; set; } = "#FFFFFF";

    public byte Style { get; set; }

    public string ShortsColour { get; set; } = "#FFFFFF";

    public string SocksColour { get; set; } = "#FFFFFF";

    public bool IsPreOrder { get; set; }

    public string CustomKitID { get; set; } = "";
}
