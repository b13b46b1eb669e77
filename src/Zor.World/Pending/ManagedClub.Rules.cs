namespace Zor.World;

/// <summary>What the rules of players ask of the user's business. Each member goes when its own rule comes.</summary>
public partial class ManagedClub
{
    private readonly BalanceSheet sheet = new();

    public OrderedDictionary<int, PlayerShortlist> PlayerShortlist { get; } = [];

    public cTactics currentTactics { get; } = new();

    public double Balance { get; set; }

    public int Attendance { get; set; }

    /// <summary>What is expected of the user in the cup: 1 for the final, then the rounds before it.</summary>
    public int expectedCupFinal { get; set; }

    public BalanceSheet currentBalanceSheet() => sheet;

    public void RemoveFromShortlist(int playerDataId) => PlayerShortlist.Remove(playerDataId);

    public void AddPlayer(PlayerData playerData, bool isTransfer) => PlayerStatusInfo.Init(PlayerStatus, playerData, 0, isTransfer);

    public void SwapDepartingPlayerFromLineup(PlayerData playerData, bool createMsg, int GK)
    {
    }

    public void AddPlayerPerformance(FixturePlayer fixturePlayer, Fixture fixture)
    {
    }
}
