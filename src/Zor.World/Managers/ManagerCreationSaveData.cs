namespace Zor.World;

/// <summary>How the user's manager looks.</summary>
public sealed class ManagerCreationSaveData
{
    public int NationalityID { get; set; }

    /// <summary>Colours are written as #RRGGBB.</summary>
    public string SkinColour { get; set; } = "";

    public int HeadID { get; set; }

    public int HairID { get; set; }

    public string HairColour { get; set; } = "";

    public int FacialHairID { get; set; }

    public string FacialHairColour { get; set; } = "";

    public int ShoulderID { get; set; }

    public int TorsoID { get; set; }

    public int LegsID { get; set; }

    public int ShoesID { get; set; }
}
