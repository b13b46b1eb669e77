namespace Zor.World;

/// <summary>How the user looks. Without a choice he is a bald man in a black suit.</summary>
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

    /// <summary>How the men look among whom the user chooses his type of manager.</summary>
    public static ManagerCreationSaveData Of(ManagerType type) =>
        type switch
        {
            ManagerType.TrainingManager => new()
            {
                SkinColour = "8A5A3A",
                HeadID = HeadAssetID.CapBaseballBlue,
                FacialHairID = FacialHairAssetID.Beard_Short,
                FacialHairColour = "17130F",
                TorsoID = TorsoAssetID.TracksuitZippedBlue,
                LegsID = LegsAssetID.TracksuitPlainBlue,
                ShoesID = ShoesAssetID.TrainerSambaBlackWhite,
            },
            ManagerType.TacticalManager => new()
            {
                HairID = HairAssetID.Hair_M_HTCS,
                HairColour = "9A9A98",
                FacialHairID = FacialHairAssetID.Beard_Medium,
                FacialHairColour = "9A9A98",
                TorsoID = TorsoAssetID.JumperCrewDBlue,
                LegsID = LegsAssetID.TrousersSuitGrey,
                ShoesID = ShoesAssetID.SmartLacedBrown,
            },
            ManagerType.SuitManager => new() { HairID = HairAssetID.Hair_M_HTSS, HairColour = "2A1C14" },
            _ => new(),
        };

    /// <summary>The user's nationality.</summary>
    public int NationalityID { get; set; } = England;

    /// <summary>The colour of the skin. All colours are written as RRGGBB.</summary>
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
