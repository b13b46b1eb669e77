namespace Zor.World;

public partial class TransferListManager
{
    /// <summary>Nobody bids for the user's players yet.</summary>
    public void ProcessManagedClubTransferListedPlayers()
    {
    }
}
