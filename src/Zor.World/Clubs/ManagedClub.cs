namespace Zor.World;

/// <summary>The user's business at the club that he manages: money, line-up, players, inbox.</summary>
/// <remarks>The club itself stays in its <see cref="Club"/> record.</remarks>
public sealed partial class ManagedClub
{
    /// <summary>0 without a club.</summary>
    public short ClubID { get; set; }

    public short AssociationID { get; set; }

    /// <summary>How the user has last set up his side by hand; nothing before he has tried a ready-made way to play.</summary>
    public ME.cInstructions? OwnWay { get; set; }

    /// <summary>The balance with which the season began.</summary>
    public double StartBalance { get; set; }

    /// <summary>May be negative. Whoever shows it is told of every change.</summary>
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

    /// <summary>Kept by saves only, as is the next one: the market uses the club's own budget.</summary>
    public double WageBudget { get; set; }

    public double TransferBudget { get; set; }

    /// <summary>The weeks of the season, oldest first.</summary>
    public List<BalanceSheet> BalanceSheet { get; set; } = [];

    /// <summary>The week that is being booked.</summary>
    public int CurrentBalanceSheet { get; set; }

    public int TicketPrice { get; set; }

    /// <summary>A week's.</summary>
    public int TvMoney { get; set; }

    public int SponsorMoney { get; set; }

    /// <summary>The usual crowd of a home match.</summary>
    public int Attendance { get; set; }

    /// <summary>The wage bill on the day on which the user took over.</summary>
    public int StartWages { get; set; }

    public float StartRating { get; set; }

    /// <summary>What <see cref="Club.FifteenthRating"/> was when the season began, or the user came; 0 when nobody has written it down.</summary>
    public int StartFifteenth { get; set; }

    public float StartPotential { get; set; }

    /// <summary>The place that the board expects.</summary>
    public byte expectedLeaguePos { get; set; }

    /// <summary>What is expected in the cup: 1 for the final, then the rounds before it.</summary>
    public byte expectedCupFinal { get; set; }

    public LeagueEconomy LeagueEconomy { get; set; } = new();

    public List<Sponsor> AvailableSponsors { get; set; } = [];

    /// <summary>An empty one without a deal.</summary>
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

    /// <summary>0 before anybody was chosen.</summary>
    public int PlayerOfTheYearId { get; set; }

    public PlayerPerformanceManager PerformanceManager { get; set; } = new();

    /// <summary>Empty unless the user made the club himself.</summary>
    public CreatedClubData CacData { get; set; } = new();

    public Association Association => Game.GetInstance().g_association[AssociationID];

    public Club Club => Game.GetInstance().g_ClubData[ClubID];
}
