namespace Zor.World;

/// <summary>How many players under 21 a club had when the career began.</summary>
public sealed class Under21Profile
{
    public int PlayerCount { get; set; }
}
