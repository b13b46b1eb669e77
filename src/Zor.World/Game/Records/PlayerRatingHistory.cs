namespace Zor.World;

/// <summary>A change of a player's rating, ready to be shown.</summary>
public sealed class PlayerRatingHistory
{
    public DateTime date { get; set; }

    public byte oldRating { get; set; }

    public byte newRating { get; set; }

    public short change { get; set; }
}
