namespace Zor.World;

/// <summary>The players whom the user wants to sell.</summary>
public partial class TransferListManager
{
    public PlayerIdList TransferList { get; set; } = new();

    private static TransfersController Market => TransfersController.GetInstance();

    public bool AddToTransferList(int playerId)
    {
        Debug.Assert(Game.playerData(playerId).HasClub, "Cant add free agents to transfer list");
        return TransferList.Add(playerId, false);
    }

    public void RemovePlayerFromTransferList(int playerId) => TransferList.Remove(playerId);

    /// <summary>Whether a player is on the transfer list of the user or of another club that owns him.</summary>
    public bool IsOnTransferList(PlayerData playerData) =>
        TransferList.Contains(playerData.Id)
        || playerData.HasClub && !playerData.IsAtUserClub && playerData.ClubData!.transferlist.Contains(playerData.Id);

    public bool IsOnTransferOrLoanList(PlayerData playerData) =>
        IsOnTransferList(playerData) || Market.LoanManager.IsPlayerOnLoanList(playerData);
}
