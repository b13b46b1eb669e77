namespace Zor.World;

/// <summary>A strip of the club that the user made. Colours are six hex digits.</summary>
public sealed class CreateClubKitData
{
    public const string White = "FFFFFF";

    public CreateClubKitData() { }

    public CreateClubKitData(CreateClubKitData data)
    {
        SetData(data.PrimColour, data.SecColour, data.Style, data.ShortsColour, data.SocksColour);
        (IsPreOrder, CustomKitID) = (data.IsPreOrder, data.CustomKitID);
    }

    public string PrimColour { get; set; } = White;

    /// <summary>The colour of the pattern.</summary>
    public string SecColour { get; set; } = White;

    /// <summary>A <see cref="KitStyleAssetID"/>.</summary>
    public byte Style { get; set; }

    public string ShortsColour { get; set; } = White;

    public string SocksColour { get; set; } = White;

    public bool IsPreOrder { get; set; }

    /// <summary>A ready-made kit that is worn in place of all this; empty for none.</summary>
    public string CustomKitID { get; set; } = "";

    public void SetData(string primaryColour, string secondaryColour, byte style, string shortColour, string sockColour) =>
        (PrimColour, SecColour, Style, ShortsColour, SocksColour) = (primaryColour, secondaryColour, style, shortColour, sockColour);

    /// <summary>The design by which club records name a pattern.</summary>
    public static short GetStyleIDFromIndex(byte index) =>
        (KitStyleAssetID)index switch
        {
            KitStyleAssetID.Halves => 356,
            KitStyleAssetID.Hoops => 199,
            KitStyleAssetID.Sleeves => 172,
            KitStyleAssetID.Stripes => 235,
            _ => 0,
        };
}
