namespace Zor.World;

/// <summary>Manages the transfers of a career.</summary>
public partial class TransfersController
{
    public const byte MaximumClubsInterestedInPlayer = 5;

    /// <summary>Whether there are no transfers at all, as in the developers' runs that only count players.</summary>
    public bool IsClosed { get; set; }

    public TransferWindowHandler TransferWindowHandler { get; } = new();

    public TransferTierList TransferTierList { get; set; } = new();

    public TransferBidManager TransferBidManager { get; set; } = new();

    public PlayersSuitableForClub PlayersSuitableForClub { get; } = new();

    public LoanManager LoanManager { get; set; } = new();

    /// <summary>The last day on which transfers ran; the minimum date before the first one.</summary>
    public DateTime LastDateTransfersProcessed { get; private set; }

    /// <summary>The clubs that have bid for a player, by his id.</summary>
    public OrderedDictionary<int, List<int>> PlayerDataClubsInterested { get; set; } = [];

    public PendingTransferList PendingTransferList { get; } = new();

    public BigPlayers BigPlayers { get; } = new();

    public TransferHistoryManager HistoryManager { get; } = new();

    public TransferListManager TransferListManager { get; set; } = new();

    public TransferTransactions TransferTransactions { get; } = new();

    public RefusedBidList RefusedBidHistoryList { get; } = new();

    public PlayerAuction PlayerAuction { get; } = new();

    public ClubTransferTierBoostList Boosts { get; set; } = new();

    /// <summary>The clubs from which the club that is looking for players now may buy.</summary>
    public PartnerClubs SellingClubs { get; } = new();

    public UnattachedPlayerManager UnattachedPlayerManager { get; set; } = new();

    public static TransfersController GetInstance() => Game.GetInstance().transfersControllerInstance;
}
