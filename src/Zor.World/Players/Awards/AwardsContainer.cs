namespace Zor.World;

/// <summary>A winner with the club at which he won.</summary>
public sealed class AwardsContainer
{
    public short clubid { get; set; }

    public int playerid { get; set; }

    /// <summary>How good he was then; 0 where nobody has written it down.</summary>
    public float rating { get; set; }
}
