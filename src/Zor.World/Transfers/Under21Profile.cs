namespace Zor.World;

/// <summary>The young players whom a club had when the career began.</summary>
public sealed class Under21Profile
{
    public int PlayerCount { get; set; }
}
