namespace Zor.World;

/// <summary>A player for sale, with the few values that buyers check for all players before they look closely at some.</summary>
public readonly struct Offer(PlayerData player)
{
    public readonly PlayerData Player = player;
    public readonly int Places = player.FavouredPosition();
    public readonly short ClubId = player.ClubId;
    public readonly byte Rating = player.RatingQuick;
    public readonly RGYBCode Colour = player.RGYBCode;
    public readonly eRatingBanding Band = RatingBandingGroup.getPlayerRatingBandingId(player.RatingQuick);
    public readonly ePlayerPosition Role = player.PrimaryRole;
    public readonly int Id = player.Id;
}
