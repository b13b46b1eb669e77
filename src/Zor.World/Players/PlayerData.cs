namespace Zor.World;

/// <summary>A player during a career; whatever follows from these fields is computed when it is asked for.</summary>
public partial class PlayerData : PlayerStaticData
{
    public const int YouthPlayerMaxAge = 22;
    public const byte PotentialAgeRating60To79 = 0;
    public const byte PotentialAgeRating80To99 = 1;
    public const double AgentFeeAlgorithmPower = 0.2;
    public const int NumPeakYears = 2;
    public const int LackingMatchTimeFitnessCap = 90;
    public const byte FitnessLowWarningMessageAmount = 65;
    public const int MoraleStart = 5;
    public const int MoraleMin = 1;
    public const int MoraleMax = 10;
    public const int MinRating = 60;
    public const byte PlayerTalkToClubRequiredScore = 45;
    public const byte ReleaseOnFreeMaximumRating = 80;
    public const byte TransferListMaximumRating = 87;
    public const byte TransferListMaximumRatingForYoungPlayers = 81;
    public const byte BandingsPlayerYoungAge = 23;
    public const byte PlayerConsiderationAge = 33;
    public const byte PlayerAcceptLoanScore = 40;

    private PlayerConcernsManager? concerns;
    private PlayerCareerStats? careerStats;

    /// <summary>The club he plays for, on loan the borrower; 0 without a club.</summary>
    public short ClubId { get; set; }

    public byte SquadNo { get; set; }

    public ePlayerSquadStatus SquadStatus { get; set; }

    public ePlayerStatus Status { get; set; }

    public PlayerCareerStats CareerStats
    {
        get => careerStats ??= new PlayerCareerStats();
        set => careerStats = value;
    }

    /// <summary>Whether anything has been counted for him. Most players of the world never play a match that is simulated.</summary>
    public bool HasCareerStats => careerStats != null;

    public bool TransferPlanned { get; set; }

    /// <summary>The terms with the club that owns him; an ended contract when he has none.</summary>
    public PlayerContract Contract { get; set; } = new();

    public DateTime LastTransferDate { get; set; }

    /// <summary>When he was generated; the minimum date for a player of the shipped data.</summary>
    public DateTime RespawnDate { get; set; }

    public bool IsRespawned { get; set; }

    /// <summary>The owner while he is on loan, else 0.</summary>
    public short LoanParentClubId { get; set; }

    public bool PendingTransferExists { get; set; }

    /// <summary>Clubs that he has left, oldest first.</summary>
    public List<short> PreviousClubs
    {
        get => field ??= [];
        set;
    }

    public PlayerHiddenAttributes HiddenAttributes { get; set; } = new();

    /// <summary>His concerns that can arise at any club.</summary>
    public PlayerConcernsManager Concerns
    {
        get => concerns ??= new PlayerConcernsManager();
        set => concerns = value;
    }

    public bool HasConcerns => concerns != null;

    /// <summary>The rating last computed for the current date.</summary>
    public byte CacheRating
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (HasClub)
                ClubData?.squad.Changed();
        }
    }

    public Club? ClubData => Game.clubData(ClubId);

    public Club? LoanParentClubData => Game.clubData(LoanParentClubId);

    public bool HasClub => ClubId > 0;

    public bool IsFreeAgent => ClubId == 0;

    public bool IsOnLoan => LoanParentClubId > 0;

    public short ParentClubId => LoanParentClubId >= 1 ? LoanParentClubId : ClubId;

    public short ClubIDLoanParent => LoanParentClubId >= 1 ? LoanParentClubId : (short)-1;

    public bool IsAtUserClub => Game.IsUserClub(ClubId);
    public bool IsOwnedByManagedClub => Game.IsUserClub(ParentClubId);

    public bool IsLoanedFromClub(int clubId) => IsOnLoan && LoanParentClubId == clubId;

    public bool IsLoanedToClub(int clubId) => IsOnLoan && ClubId == clubId;

    public short AssociationID => Club.GetAssociationID(ClubId);

    public Club? PreviousClub => PreviousClubs.Count == 0 ? null : Game.clubData(PreviousClubs[^1]);

    public bool HasPlayedForClub(short id) => PreviousClubs.Contains(id);

    public bool IsRetired => Status == ePlayerStatus.RETIRED;

    public bool IsRespawn => RespawnDate != DateTime.MinValue;

    /// <summary>The day on which <see cref="PlayerStaticData.StartRating"/> holds.</summary>
    public DateTime GetStartDate() => IsRespawn ? RespawnDate : Game.GetInstance().StartDate;

    public int YearAge => Game.GetInstance().CurrentDate.Year - DateOfBirth.Year;

    public int DaysAtClub => (Game.GetInstance().CurrentDate - JoinedOn).Days;

    /// <summary>
    /// The day on which he joined his club. Founders of a club and players back from a loan have no date of their last move; then the last
    /// purchase counts, or the first day of the career.
    /// </summary>
    private DateTime JoinedOn =>
        LastTransferDate > DateTime.MinValue ? LastTransferDate
        : PreviousClubs.Count > 0 && TransfersController.GetInstance().HistoryManager.LastPurchase(Id) is { } day ? day
        : GetStartDate();

    /// <summary>The cached rating, at least the lowest that exists.</summary>
    public byte RatingQuick => Math.Max(CacheRating, (byte)MinRating);

    public AttributeDiscreteValue Ambition => HiddenAttributes.GetAmbition();
    public AttributeDiscreteValue Loyalty => HiddenAttributes.GetLoyalty(this);
    public AttributeDiscreteValue HandlingPressure => HiddenAttributes.GetHandlingPressure();
    public byte AmbitionValue => HiddenAttributes.GetAmbitionValue();
    public byte LoyaltyValue => HiddenAttributes.GetLoyaltyValue(this);
    public RGYBCompatibility Compatibility => RGYBCodeHelpers.GetPlayerCompatibilityWithCurrentClub(this);
}
