namespace Zor.World;

/// <summary>A manager of the football world; the user is the one with id 0.</summary>
public partial class ManagerData : PersonData
{
    public ManagerData()
    {
        Forename = "";
        Surname = "";
    }

    public short ClubID { get; set; }

    public RGYBCode RGYBCode { get; set; }

    /// <summary>The manager's id in data packs.</summary>
    public int ManagerDataID { get; set; }

    /// <summary>The manager's reputation, from 1 to 10.</summary>
    public byte Rating { get; set; }

    public byte TeamFormation { get; set; }

    /// <summary>The id of the manager as a former player; 0 if none is known.</summary>
    public int PlayerDataID { get; set; }

    public CareerEntryList CareerHistory { get; set; } = new();

    public bool HasMediaSpeculation { get; set; }

    public bool HasBoardMessage { get; set; }

    public bool RetireThisSeason { get; set; }

    public bool ResignThisSeason { get; set; }

    public ManagerStatus Status { get; set; }

    public int GamesInTrouble { get; set; }

    public byte BoardConfidence { get; set; } = 50;

    public byte InTroubleConfidence { get; set; }

    public void LoadNamePack(string forename, string surname, string photoUrl)
    {
        Forename = forename;
        Surname = surname;
        PhotoFileName = photoUrl;
    }
}
