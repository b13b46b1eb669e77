namespace Zor.World;

/// <summary>A winner with the club at which he won.</summary>
public sealed class AwardsContainer
{
    public short clubid { get; set; }

    public int playerid { get; set; }

    /// <summary>His rating at that time; 0 when it was not stored.</summary>
    public float rating { get; set; }
}
