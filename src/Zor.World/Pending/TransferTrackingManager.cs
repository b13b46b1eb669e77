namespace Zor.World;

/// <summary>Tells the user what happens on the market.</summary>
[Pending("Messages of the transfer market: only releases are told.")]
public static class TransferTrackingManager
{
    public static void PlayerReleased(int playerId) => MessageManager.PlayerReleased(playerId);
}
