namespace Zor.World;

/// <summary>A player for sale, with what a buyer asks of everybody before he looks at a few of them closely.</summary>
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
