namespace Zor.World;

/// <summary>A league as the shipped data describe it.</summary>
public partial class LeagueData
{
    public LeagueData() { }

    public short Id { get; set; }

    public string Name { get; set; } = "";

    public string PhotoFilename { get; set; } = "";

    public short BaseImgURLType { get; set; }

    public short AssociationID { get; set; }

    /// <summary>1 for the top division.</summary>
    public byte Division { get; set; }

    public byte NumPromoted { get; set; }

    public byte NumRelegated { get; set; }

    public byte NumPlayoffPromoted { get; set; }

    public byte NumPlayoffRelegated { get; set; }

    /// <summary>How often the clubs meet.</summary>
    public byte NumRounds { get; set; }

    public byte NumTeams { get; set; }

    /// <summary>The month in which the season starts.</summary>
    public byte SeasonOneStart { get; set; }

    /// <summary>The month in which the season ends.</summary>
    public byte SeasonOneEnd { get; set; }

    /// <summary>The week of the season's break; 0 for none.</summary>
    public byte SeasonOneBreak { get; set; }

    public byte SeasonOneBreakLength { get; set; }

    public short BeginTransferMonth { get; set; }

    public short BeginTransferDay { get; set; }

    public short EndTransferMonth { get; set; }

    public short EndTransferDay { get; set; }

    public byte TopTierContAuto { get; set; }

    public byte TopTierContQual { get; set; }

    public byte SecTierContAuto { get; set; }

    public byte SecTierContQual { get; set; }

    /// <summary>How many of a hundred players usually come from abroad.</summary>
    public byte Foreigners { get; set; }

    public List<short> ClubIDs { get; set; } = [];

    /// <summary>The winner of each year; the one added last holds the title.</summary>
    public OrderedDictionary<short, short> Honours { get; set; } = [];

    /// <summary>The leagues from which this league's clubs buy players.</summary>
    public LeagueToLeagueTransferList LeagueToLeagueTransfer { get; } = new();

    /// <summary>The league's rating when the career began.</summary>
    public byte OrigAverageRating { get; set; }

    public List<Club> Clubs => ClubIDs.ConvertAll(id => Game.GetInstance().g_ClubData[id]);

    /// <summary>The home matches of each club in a season.</summary>
    public int NumHomeMatches => Id == ChosenLeague.ConferenceLeague ? ChosenLeague.ConferenceHomeMatches : (NumTeams - 1) * NumRounds / 2;

    /// <summary>How many places lead straight to a higher league. The winner of the play-offs counts as one of the promoted clubs.</summary>
    public int PlacesThatGoUp => NumPlayoffPromoted > 0 ? NumPromoted - 1 : NumPromoted;

    /// <summary>How many places lead to a higher league, or to play-offs for it.</summary>
    public int PlacesThatLeadUp => PlacesThatGoUp + NumPlayoffPromoted;

    /// <summary>The last place from which no play-off can lead down either. It is one above the last that would be safe by the table.</summary>
    public int LastSafePlace => NumTeams - NumRelegated - (NumPlayoffRelegated > 0 ? 1 : 0);

    /// <summary>Whether clubs can be relegated. The lowest league and the only one of a country relegate nobody.</summary>
    public bool SendsClubsDown => this is not { NumRelegated: 0, NumPlayoffRelegated: 0 };

    public bool IsTopDivision => Division == 1;

    public bool IsUserLeague => Id == Game.GetInstance().CurrentManagedLeagueId;

    public static LeagueData? GetLeague(int leagueId) => Game.GetInstance().g_LeagueData.GetValueOrDefault(leagueId);

    public static LeagueData? GetLeague(int division, int associd, bool inclUnplayable)
    {
        var game = Game.GetInstance();
        return game.g_LeagueData.Values.FirstOrDefault(IsWanted)
            ?? (inclUnplayable ? game.g_UnplayableLeagueData.Values.FirstOrDefault(IsWanted) : null);

        bool IsWanted(LeagueData league) => league.Division == division && league.AssociationID == associd;
    }

    /// <summary>A played league or one that is not; the id must exist.</summary>
    public static LeagueData GetLeagueData(int leagueId) => GetLeague(leagueId) ?? Game.GetInstance().g_UnplayableLeagueData[leagueId];

    /// <summary>-1 for a league that is not played.</summary>
    public static short GetDivision(int leagueID) => GetLeague(leagueID)?.Division ?? (short)-1;

    public static int GetAssocID(int leagueID) => GetLeagueData(leagueID).AssociationID;

    public static string GetName(int id) => FindAny(id)?.Name ?? "UNKNOWN";

    public static List<LeagueData> GetAllPlayableAndUnplayableLeagueData() =>
        [.. Game.GetInstance().g_LeagueData.Values, .. Game.GetInstance().g_UnplayableLeagueData.Values];

    /// <summary>The winner of the latest year, 0 when there is none.</summary>
    public static int GetLastWinnerClubID(int leagueID)
    {
        var honours = Game.GetInstance().g_LeagueData[leagueID].Honours;
        return honours.Count == 0 ? 0 : honours[honours.Keys.Max()];
    }

    public static string GetLastWinnerClubName(int leagueID) => Club.GetName((short)GetLastWinnerClubID(leagueID), false, false);

    /// <summary>The name of a played league as a text that leads to it.</summary>
    public static string GetLink(int ID) => GetLeague(ID)?.Name ?? "UNKNOWN";

    /// <summary>
    /// The day of a year on which loans for the season end: the first Saturday of the season's last month. Seasons that lie within one
    /// calendar year have matches after it, so their loans last until New Year's Eve.
    /// </summary>
    public DateTime GetEndOfLoans(int year) =>
        SeasonOneStart < SeasonOneEnd
            ? new DateTime(year, 12, 31)
            : TimeDateHelpers.GetNthDayOfMonth(1, DayOfWeek.Saturday, SeasonOneEnd, year);

    public void LoadNamePack(string nameString, string photoURLString)
    {
        Name = nameString;
        PhotoFilename = photoURLString;
    }

    public bool IsLeagueValidTransferPartner(int leagueId) => LeagueToLeagueTransfer.IsLeagueValidTransferPartner(leagueId);

    /// <summary>A played league or one that is not; null where there is none.</summary>
    public static LeagueData? FindAny(int id) => GetLeague(id) ?? Game.GetInstance().g_UnplayableLeagueData.GetValueOrDefault(id);
}
