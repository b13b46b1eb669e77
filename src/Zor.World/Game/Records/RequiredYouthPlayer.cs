namespace Zor.World;

/// <summary>Whom the youth intake has to bring.</summary>
public sealed class RequiredYouthPlayer
{
    public int position { get; set; }

    public int potential { get; set; }

    public DateTime time { get; set; }

    public bool isDesperate { get; set; }
}
