namespace Zor.World;

/// <summary>What buyers ask about a player whom a club offers. A hundred clubs a day ask it about thousands.</summary>
/// <param name="FavouredPosition">As <see cref="PlayerData.FavouredPosition"/> has it.</param>
public readonly record struct PlayerForSale(
    int Id,
    short ClubId,
    byte Rating,
    RGYBCode RGYBCode,
    int FavouredPosition,
    ePlayerPosition PrimaryRole,
    bool IsTransferWanted
)
{
    public PlayerForSale(PlayerData player)
        : this(
            player.Id,
            player.ClubId,
            player.RatingQuick,
            player.RGYBCode,
            player.FavouredPosition(),
            player.PrimaryRole,
            player.IsTransferWanted
        ) { }
}
