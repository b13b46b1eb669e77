namespace Zor.World;

/// <summary>A ground of the football world.</summary>
public partial class StadiumData
{
    /// <summary>The two grounds of the clubs' world cup, which the shipped data need not hold.</summary>
    public const int ClubWorldCupStadiumOne = 15;
    public const int ClubWorldCupStadiumTwo = 651;
    private const int ClubWorldCupStadiumSize = 40000;

    public string Name { get; set; } = "STADIUM NAME UNKNOWN";

    /// <summary>Seats.</summary>
    public int Size { get; set; }

    public int CountryDataID { get; set; }

    public int StadiumID { get; set; }

    /// <summary>The ground's id in data packs.</summary>
    public int StadiumDataID { get; set; }

    public string Latitude { get; set; } = "";

    public string Longitude { get; set; } = "";

    /// <summary>The seats that the shipped data give.</summary>
    public static int GetSizeOrig(int ID)
    {
        if (Game.instance != null && Game.instance.g_StadiumData.TryGetValue(ID, out var stadium))
            return stadium.Size;
        return ID is ClubWorldCupStadiumOne or ClubWorldCupStadiumTwo ? ClubWorldCupStadiumSize : 0;
    }

    /// <summary>The seats of today: the user's ground may have grown.</summary>
    public static int GetSize(int ID) =>
        GetSizeOrig(ID)
        + (Game.LastUserClub is { ClubID: not 0, Club: var club } && club.StadiumDataID == ID ? Facilities.AddedStadiumSeats(club.ID) : 0);

    public static string GetName(int ID)
    {
        if (Game.instance != null && Game.instance.g_StadiumData.TryGetValue(ID, out var stadium))
            return stadium.Name;
        return ID switch
        {
            ClubWorldCupStadiumOne => Translation.GetText("world-cup-ground-one"),
            ClubWorldCupStadiumTwo => Translation.GetText("world-cup-ground-two"),
            _ => "UNKNOWN STADIUM NAME",
        };
    }

    /// <summary>What the ground of a club is called as long as nobody has named it; nothing for a club without a name.</summary>
    public static string NameAfter(string club) => club == "" ? "" : Translation.GetText("stadium-of", ("Name", club));

    /// <summary>The largest ground of a country; 0 for a country without any.</summary>
    public static int LargestOf(int country) =>
        Game.GetInstance()
            .g_StadiumData.Where(entry => entry.Value.CountryDataID == country)
            .OrderByDescending(entry => GetSize(entry.Key))
            .FirstOrDefault()
            .Key;

    public static int GetCountryDataID(int ID) =>
        Game.instance != null && Game.instance.g_StadiumData.TryGetValue(ID, out var stadium) ? stadium.CountryDataID : 0;

    public static int GetPseudoStadiumIdentifierUsingVardoIdentifier(int vardoStadiumID) =>
        Game.instance?.g_StadiumDataIDLookup.GetValueOrDefault(vardoStadiumID) ?? 0;

    public void LoadNamePack(string nameString) => Name = nameString;
}
