namespace Zor.World;

/// <summary>The football association of a country.</summary>
public partial class Association
{
    public const int BrazilID = 32;
    public const int ChinaID = 42;
    public const int EnglandID = 64;
    public const int SpainID = 68;
    public const int FranceID = 74;
    public const int GermanyID = 81;
    public const int ItalyID = 107;
    public const int SaudiArabiaID = 120;
    public const int NetherlandsID = 160;
    public const int ScotlandID = 193;
    public const int UnitedStatesID = 233;

    /// <summary>Every season starts on the second Saturday of the top division's first month.</summary>
    public const byte FirstDayOfSeasonWeekOfMonth = 2;
    public const DayOfWeek FirstDayOfWeekInSeason = DayOfWeek.Saturday;

    /// <summary>Equal to the id of the country.</summary>
    public int ID { get; set; }

    /// <summary>Matches that a player still has to miss in domestic competitions.</summary>
    public OrderedDictionary<int, int> MatchBan { get; set; } = [];

    public OrderedDictionary<int, MatchBanHistoryArray> MatchBanHistory { get; set; } = [];

    public AssociationTransferWindow TransferWindowDates { get; set; } = new();

    public string Name => Game.GetInstance().g_CountryData[ID].Name;

    /// <summary>The division-1 league, where the association has one that is played.</summary>
    public static LeagueData? GetTopDivision(int assocID)
    {
        foreach (var league in Game.GetInstance().g_LeagueData.Values)
            if (league.AssociationID == assocID && league.Division == 1)
                return league;
        return null;
    }

    public static List<LeagueData> Leagues(int assocID) =>
        Game.GetInstance().g_LeagueData.Values.Where(league => league.AssociationID == assocID).ToList();

    public static List<short> GetClubList(int assocID) => Leagues(assocID).SelectMany(league => league.ClubIDs).ToList();
}
