namespace Zor.World;

/// <summary>How the user looks. A career begins with a bald man in a black suit.</summary>
public sealed class ManagerCreationSaveData
{
    private const int England = 64;

    public ManagerCreationSaveData() { }

    public ManagerCreationSaveData(ManagerCreationSaveData other)
    {
        (NationalityID, SkinColour) = (other.NationalityID, other.SkinColour);
        (HeadID, HairID, HairColour) = (other.HeadID, other.HairID, other.HairColour);
        (FacialHairID, FacialHairColour) = (other.FacialHairID, other.FacialHairColour);
        (ShoulderID, TorsoID, LegsID, ShoesID) = (other.ShoulderID, other.TorsoID, other.LegsID, other.ShoesID);
    }

    /// <summary>The country that he is of.</summary>
    public int NationalityID { get; set; } = England;

    /// <summary>Colours are written as RRGGBB.</summary>
    public string SkinColour { get; set; } = "FFCC99";

    public HeadAssetID HeadID { get; set; } = HeadAssetID.None;

    public HairAssetID HairID { get; set; } = HairAssetID.None;

    public string HairColour { get; set; } = "5C4033";

    public FacialHairAssetID FacialHairID { get; set; } = FacialHairAssetID.None;

    public string FacialHairColour { get; set; } = "5C4033";

    public ShoulderAssetID ShoulderID { get; set; } = ShoulderAssetID.None;

    public TorsoAssetID TorsoID { get; set; }

    public LegsAssetID LegsID { get; set; }

    public ShoesAssetID ShoesID { get; set; }
}
