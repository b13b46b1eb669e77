namespace Zor.World;

/// <summary>
/// The highest bid of the user that was rejected for each player in this transfer window. Other clubs must bid at least a tenth more.
/// </summary>
public sealed class RefusedBidList
{
    private const float Raise = 1.1f;

    public List<RefusedBid> BidsList { get; set; } = [];

    public void Add(int playerId, int amount)
    {
        if (FindBidForPlayer(playerId) is { } refused)
            refused.Amount = Math.Max(refused.Amount, amount);
        else
            BidsList.Add(
                new RefusedBid
                {
                    PlayerId = playerId,
                    Amount = amount,
                    date = Game.GetInstance().CurrentDate,
                }
            );
    }

    public RefusedBid? FindBidForPlayer(int playerId) => BidsList.Find(refused => refused.PlayerId == playerId);

    public bool ShouldAllowBid(int playerId, float bidAmount) =>
        bidAmount <= 0 || FindBidForPlayer(playerId) is not { } refused || bidAmount >= refused.Amount * Raise;

    public void NewSeason() => BidsList.Clear();
}
