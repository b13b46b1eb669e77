namespace Zor.World;

/// <summary>The user's business at the club that he manages: money, line-up, players, inbox.</summary>
/// <remarks>The club itself stays in its <see cref="Club"/> record.</remarks>
public sealed partial class ManagedClub
{
    /// <summary>0 without a club.</summary>
    public short ClubID { get; set; }

    public short AssociationID { get; set; }

    /// <summary>The instructions that the user last set up by hand; null until he tries a ready-made way to play.</summary>
    public ME.cInstructions? OwnWay { get; set; }

    /// <summary>The balance with which the season began.</summary>
    public double StartBalance { get; set; }

    /// <summary>May be negative. Every change raises an event, so that the window can show it.</summary>
    public double Balance
    {
        get;
        set
        {
            field = value;
            CashBalanceChanged();
        }
    }

    /// <summary>The balance at the end of each month of the season, by the month's number.</summary>
    public OrderedDictionary<int, double> BalanceLog { get; set; } = [];

    /// <summary>Only saves use this and the transfer budget below; the market uses the club's own budget.</summary>
    public double WageBudget { get; set; }

    public double TransferBudget { get; set; }

    /// <summary>The weeks of the season, oldest first.</summary>
    public List<BalanceSheet> BalanceSheet { get; set; } = [];

    /// <summary>The week that is being booked.</summary>
    public int CurrentBalanceSheet { get; set; }

    public int TicketPrice { get; set; }

    /// <summary>The television money of one week.</summary>
    public int TvMoney { get; set; }

    public int SponsorMoney { get; set; }

    /// <summary>The usual crowd of a home match.</summary>
    public int Attendance { get; set; }

    /// <summary>The wage bill on the day on which the user took over.</summary>
    public int StartWages { get; set; }

    public float StartRating { get; set; }

    /// <summary>
    /// The value of <see cref="Club.FifteenthRating"/> when the season began or the user took over; 0 when it is unknown.
    /// </summary>
    public int StartFifteenth { get; set; }

    public float StartPotential { get; set; }

    /// <summary>The place that the board expects.</summary>
    public byte expectedLeaguePos { get; set; }

    /// <summary>What is expected in the cup: 1 for the final, then the rounds before it.</summary>
    public byte expectedCupFinal { get; set; }

    public LeagueEconomy LeagueEconomy { get; set; } = new();

    public List<Sponsor> AvailableSponsors { get; set; } = [];

    /// <summary>Empty when the club has no sponsor.</summary>
    public Sponsor CurrentSponsor { get; set; } = new();

    public DateTime DateSponsorTaken { get; set; }

    public DateTime NextSponsorPayment { get; set; }

    /// <summary>By competition, over the whole time at the club.</summary>
    public OrderedDictionary<int, int> ContinentalCupPrizeMoney { get; set; } = [];

    public OrderedDictionary<int, int> DomesticCupPrizeMoney { get; set; } = [];

    public bool sacked { get; set; }

    public bool ScoutKeepersWarned { get; set; }

    public bool ScoutDefendersWarned { get; set; }

    public bool ScoutMidfieldersWarned { get; set; }

    public bool ScoutForwardsWarned { get; set; }

    public int LatestCupRoundDrawn { get; set; }

    /// <summary>The first league match of the season for which the books were last opened anew.</summary>
    public DateTime LatestFirstFixtureDate { get; set; }

    public DateTime LatestSeasonStartDate { get; set; }

    public DateTime LatestFixturePlayedDate { get; set; }

    /// <summary>Its line-up holds player ids: 0 to 10 the starters, then the substitutes.</summary>
    public cTactics currentTactics { get; set; } = cTactics.CreateClean();

    /// <summary>What is kept about each of the club's players.</summary>
    public OrderedDictionary<int, PlayerStatusInfo> PlayerStatus { get; set; } = [];

    public int TacticsSquadView { get; set; }

    public OrderedDictionary<int, int> TrainingSession { get; set; } = [];

    public OrderedDictionary<int, PlayerShortlist> PlayerShortlist { get; set; } = [];

    public MatchdayType MatchdayType { get; set; } = MatchdayType.Full3D;

    public bool AssociationUpToDate { get; set; }

    public int FacilityScore { get; set; }

    /// <summary>The id of the next message.</summary>
    public int MessageCounter { get; set; }

    /// <summary>The inbox.</summary>
    public List<Message> messages { get; set; } = [];

    /// <summary>News of the world.</summary>
    public List<Message> newsMessages { get; set; } = [];

    /// <summary>The season for which sponsors last made offers.</summary>
    public int SponsorSeasonID { get; set; }

    /// <summary>0 before a player is chosen.</summary>
    public int PlayerOfTheYearId { get; set; }

    public PlayerPerformanceManager PerformanceManager { get; set; } = new();

    /// <summary>Empty unless the user made the club himself.</summary>
    public CreatedClubData CacData { get; set; } = new();

    public Association Association => Game.GetInstance().g_association[AssociationID];

    public Club Club => Game.GetInstance().g_ClubData[ClubID];
}
