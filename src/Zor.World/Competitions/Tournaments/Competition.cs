namespace Zor.World;

/// <summary>A continental competition of clubs or a tournament of national teams, kept for the whole career.</summary>
public partial class Competition
{
    public const int WeekNumToScheduleSemiForEurope = 18;
    public const int WeekNumToScheduleSemiForAmericas = 45;
    public const int WeekNumToScheduleSemiForAsia = 36;
    public const int DaysBetweenClubWorldCupSemiAndFinal = 2;

    private const string NotInitialised = "NOT_INITIALISED";

    public ContinentalWinnersQualifyStatus WinnerQualifyStatus { get; set; }

    public GameMode Mode { get; set; }

    public ContinentalCompStatus Status { get; set; }

    /// <summary>The knockout leg that was played last.</summary>
    public int CurrentCupTurnID { get; set; }

    public int ID { get; set; }

    /// <summary>The number of clubs in the group stage.</summary>
    public int NumClubs { get; set; }

    /// <summary>The month in which the group stage starts.</summary>
    public int StartMonth { get; set; } = 9;

    public int NumGroups { get; set; } = 8;

    /// <summary>The qualifying leg that was played last.</summary>
    public int CurrentQualiferTurnID { get; set; }

    public short HostAssociation { get; set; }

    public string SeasonID { get; set; } = NotInitialised;

    /// <summary>
    /// The name as the shipped data or a data pack give it, with the host in brackets if the plan names one. Saves keep this name.
    /// </summary>
    public string GivenName { get; set; } = NotInitialised;

    /// <summary>The same name without the host.</summary>
    public string GivenPackName { get; set; } = NotInitialised;

    /// <summary>The name and its host in the user's language.</summary>
    public string Name
    {
        get =>
            HostAssociation != 0 && GivenName.StartsWith(GivenPackName + " (", StringComparison.Ordinal)
                ? $"{PackName} ({CountryData.GetName(HostAssociation)})"
                : InTheUsersLanguage(GivenName);
        set => GivenName = value;
    }

    public string PackName
    {
        get => InTheUsersLanguage(GivenPackName);
        set => GivenPackName = value;
    }

    public string LogoFilename { get; set; } = "";

    public DateTime StartDate { get; set; }

    public DateTime EndDate { get; set; }

    public DateTime NextTimeToCheckIfNeedsInitialising { get; set; }

    /// <summary>Values of <see cref="Continent"/>; the first is the competition's home.</summary>
    public List<int> Continents { get; set; } = [];

    /// <summary>The clubs of the group stage, or all entrants where there is none.</summary>
    public List<short> ClubIDs { get; set; } = [];

    /// <summary>Grounds for the final.</summary>
    public List<int> StadiumIDs { get; set; } = [];

    public List<ContinentalCompAssocInfo> Associations { get; set; } = [];

    public List<CupGroup> Groups { get; set; } = [];

    public List<short> PlayoffAutoQualifyClubIDs { get; set; } = [];

    public List<ContinentalRound> QualifiersConfig { get; set; } = [];

    public List<ContinentalRound> GroupStageConfig { get; set; } = [];

    public List<ContinentalRound> KnockoutConfig { get; set; } = [];

    /// <summary>Matches that a player still has to miss in this competition.</summary>
    public OrderedDictionary<int, int> MatchBan { get; set; } = [];

    /// <summary>The winner of each year; the one added last holds the title.</summary>
    public OrderedDictionary<short, short> Honours { get; set; } = [];

    public Cup Cup { get; set; } = new();

    /// <summary>The qualifying rounds and the play-off round.</summary>
    public Cup Qualifiers { get; set; } = new();

    public PlayerSuspensions Suspensions { get; set; } = new();

    public bool IsInternationalMode => Mode == GameMode.International;

    /// <summary>A domestic cup that runs like a continental competition.</summary>
    public bool IsOfOneCountry => Rules.Domestic != null;

    public CompetitionRules Rules => CompetitionRules.Of(ID);

    public bool IsClubMode => Mode == GameMode.Club;

    public static bool IsCompetitionInternational(int competitionID) =>
        competitionID is >= (int)CompetitionID.FifaWorldCup and <= (int)CompetitionID.AfricaCupOfNations;

    /// <summary>Whether it is one of the European competitions that begin in summer.</summary>
    public static bool IsCompetitionEuropean(Competition comp) => comp.Rules.BeginsInSummer;

    public void LoadNamePack(string nameString, string logoFileUrl)
    {
        Name = nameString;
        // The name of a tournament of national teams is also shown without its host.
        if (IsInternationalMode)
            PackName = nameString;
        LogoFilename = logoFileUrl;
    }

    /// <summary>0 for a competition that was never won.</summary>
    public static short GetLastWinnerClubID(int compID)
    {
        var honours = Game.GetInstance().g_competitions[compID].Honours;
        return honours.Count == 0 ? (short)0 : honours.GetAt(honours.Count - 1).Value;
    }

    /// <summary>Prepares the competition for its next edition; groups, honours and season id stay.</summary>
    public void Reset()
    {
        Status = ContinentalCompStatus.NotInitialised;
        ClubIDs = [];
        Cup = new Cup();
        Qualifiers.InCup = [];
        PlayoffAutoQualifyClubIDs = [];
    }

    /// <summary>All players whose teams are in the groups.</summary>
    public List<PlayerData> BuildAllPlayersList() =>
        Groups.SelectMany(group => group.TeamIDs).SelectMany(club => Club.GetPlayers(club).playerData).ToList();
}
