namespace Zor.World;

/// <summary>A player whom the next youth intake must contain.</summary>
public sealed class RequiredYouthPlayer
{
    public int position { get; set; }

    public int potential { get; set; }

    public DateTime time { get; set; }

    public bool isDesperate { get; set; }
}
