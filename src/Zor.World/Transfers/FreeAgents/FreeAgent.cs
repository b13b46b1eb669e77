namespace Zor.World;

/// <summary>A player without a club, with his data from the time when he lost it.</summary>
public sealed class FreeAgent
{
    public FreeAgent() { }

    public FreeAgent(PlayerData player) =>
        (PlayerId, Rating, AssocId, DateAdded) = (player.Id, player.RatingQuick, player.CountryDataID, Game.GetInstance().CurrentDate);

    public int PlayerId { get; set; }

    public int Rating { get; set; }

    public int AssocId { get; set; }

    public DateTime DateAdded { get; set; }

    public PlayerData playerData => Game.playerData(PlayerId);
}
