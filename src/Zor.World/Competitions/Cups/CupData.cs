namespace Zor.World;

/// <summary>A cup as the shipped data describe it.</summary>
public partial class CupData
{
    private const int SuperCup = 3;

    public short CupDataID { get; set; }

    public string Name { get; set; } = "";

    public string LogoFilename { get; set; } = "";

    /// <summary>Grounds, by their data id, on which the final may be played.</summary>
    public List<int> stadiumID { get; set; } = [];

    public string CountryCode { get; set; } = "";

    public CupTypeID SubType { get; set; }

    /// <summary>1 is the country's main cup.</summary>
    public int CupOrderIndex { get; set; }

    /// <summary>Whether two clubs play for it in a single match.</summary>
    public bool IsSuperCup => CupOrderIndex == SuperCup;

    public short LastSeasonsWinner { get; set; }

    /// <summary>The winner of each year; the one added last holds the cup.</summary>
    public OrderedDictionary<short, short> Honours { get; set; } = [];

    /// <summary>The clubs of a super cup's first season.</summary>
    public List<short> Entrants { get; set; } = [];

    public static CupData? GetCupData(int cupDataID) => Game.GetInstance().g_CupData.GetValueOrDefault(cupDataID);

    public static string GetName(int cupDataID) => GetCupData(cupDataID)?.Name ?? "UNKNOWN";

    /// <summary>The country's main cup, 0 when it has none.</summary>
    public static short GetFirstCupIDForCountry(int associd)
    {
        string code = CountryData.GetCode(associd);
        foreach (var (id, cup) in Game.GetInstance().g_CupData)
            if (cup.CountryCode == code && cup.CupOrderIndex == 1)
                return (short)id;
        return 0;
    }

    /// <summary>0 when the cup was never won.</summary>
    public static short GetLastWinnerClubID(int cupDataID)
    {
        var honours = Game.GetInstance().g_CupData[cupDataID].Honours;
        return honours.Count == 0 ? (short)0 : honours.GetAt(honours.Count - 1).Value;
    }

    public static string GetLastWinnerClubName(int cupDataID) => Club.GetName(GetLastWinnerClubID(cupDataID), false, false);

    public void LoadNamePack(string nameString, string logoFileUrl)
    {
        Name = nameString;
        LogoFilename = logoFileUrl;
    }
}
