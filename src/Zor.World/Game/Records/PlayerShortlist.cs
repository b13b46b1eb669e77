namespace Zor.World;

/// <summary>A player whom the user keeps an eye on.</summary>
public sealed class PlayerShortlist
{
    public DateTime date { get; set; }

    public string notes { get; set; } = "";
}
