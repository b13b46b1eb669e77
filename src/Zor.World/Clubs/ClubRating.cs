namespace Zor.World;

/// <summary>A club with its rating.</summary>
public sealed class ClubRating
{
    public short ClubID { get; set; }

    public byte Rating { get; set; }
}
