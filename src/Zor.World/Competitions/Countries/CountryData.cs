namespace Zor.World;

/// <summary>A country; its id is that of its association too.</summary>
public partial class CountryData
{
    /// <summary>The countries whose leagues can be played.</summary>
    // csharpier-ignore
    public static readonly List<string> PlayableList =
    [
        "ENG", "ESP", "ITA", "GER", "FRA", "NED", "POR", "RUS", "SCO", "TUR", "GRE", "BEL", "SUI", "AUT", "UKR", "ROM", "CRO",
        "POL", "CZE", "SCG", "DEN", "SWE", "NOR", "IRL", "USA", "MEX", "BRA", "ARG", "COL", "CHI", "URU", "CHN", "JPN", "KOR",
        "AUS", "EGY", "KSA",
    ];

    /// <summary>Great Britain and Ireland, which some rules treat as one country.</summary>
    public static readonly List<int> UkAndIreland = [64, 102, 165, 193, 242];

    /// <summary>Players that a country with a national team needs, by <see cref="ePlayerPosition"/>.</summary>
    public static readonly int[] MinimumPositionCounts = [3, 9, 9, 5];

    /// <summary>Three letters.</summary>
    public string Code { get; set; } = "";

    public string Name { get; set; } = "";

    public string Nationality { get; set; } = "";

    public int ContinentId { get; set; }

    public int Economy { get; set; }

    public float Latitude { get; set; }

    public float Longitude { get; set; }

    /// <summary>Whether its leagues can be played.</summary>
    public bool Popular { get; set; }

    public int FlagID { get; set; }

    public string HomeColour1 { get; set; } = "";

    /// <summary>Associations from whose clubs this country's clubs buy.</summary>
    public List<short> internationalTransferAssociationPartners { get; set; } = [];

    /// <summary>Active players of this nationality by <see cref="ePlayerPosition"/>.</summary>
    public int[] PositionCounts { get; set; } = new int[4];

    public int Id => GetCountryIDFromCode(Code);

    public bool IsInternational => Game.GetInstance().g_InternationalTeam.ContainsKey(Id);

    public int TotalPlayerCount => PositionCounts.Sum();

    public int OutfieldPlayerCount => TotalPlayerCount - PositionCounts[(int)ePlayerPosition.Goalkeeper];

    public bool WillBuyFromAssociation(int partnerAssocId) => internationalTransferAssociationPartners.Contains((short)partnerAssocId);

    public static int GetContinent(int ID) => Game.countryData(ID)?.ContinentId ?? 0;

    public static float GetLatitude(int ID) => Game.countryData(ID)?.Latitude ?? 0;

    public static int GetEconomy(int ID) => Game.countryData(ID)?.Economy ?? 0;

    public static string GetCode(int ID) => Game.countryData(ID)?.Code ?? "";

    /// <summary>The three letters that fans know. The data keep older codes for two countries.</summary>
    public static string LettersOf(string code) =>
        code switch
        {
            "SCG" => "SRB",
            "ROM" => "ROU",
            _ => code,
        };

    /// <summary>-1 for an unknown code.</summary>
    public static int GetCountryIDFromCode(string code)
    {
        foreach (var (id, country) in Game.GetInstance().g_CountryData)
            if (country.Code == code)
                return id;
        return -1;
    }

    public static CountryData? getCountryDataFromCode(string code) => Game.countryData(GetCountryIDFromCode(code));
}
