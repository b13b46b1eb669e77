namespace Zor.World;

/// <summary>The loans of the football world.</summary>
public partial class LoanManager
{
    public LoanReturnManager ReturnManager { get; set; } = new();

    /// <summary>Players whom their clubs offer for loan.</summary>
    public PlayerIdList LoanList { get; set; } = new();

    public bool AddToLoanList(int playerId) => LoanList.Add(playerId, true);

    public bool RemovePlayerFromLoanList(int playerId) => LoanList.Remove(playerId);

    public bool IsPlayerOnLoanList(PlayerData playerData) => LoanList.Contains(playerData.Id);

    public List<int> LoanListByValue() => LoanList.ByValue();
}
