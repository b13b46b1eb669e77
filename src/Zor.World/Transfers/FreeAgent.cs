namespace Zor.World;

/// <summary>A player without a club, as he was when he lost it.</summary>
public sealed class FreeAgent(PlayerData player)
{
    public int PlayerId { get; } = player.Id;
    public int Rating { get; } = player.RatingQuick;
    public int AssocId { get; } = player.CountryDataID;
    public DateTime DateAdded { get; } = Game.GetInstance().CurrentDate;
    public PlayerData playerData => Game.playerData(PlayerId);
}
