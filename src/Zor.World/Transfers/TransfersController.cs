namespace Zor.World;

/// <summary>The transfer market of a career.</summary>
public partial class TransfersController
{
    public TransferTierList TransferTierList { get; set; } = new();

    public LoanManager LoanManager { get; set; } = new();

    public TransferListManager TransferListManager { get; set; } = new();

    public TransferBidManager TransferBidManager { get; set; } = new();

    public static TransfersController GetInstance() => Game.GetInstance().transfersControllerInstance;
}
