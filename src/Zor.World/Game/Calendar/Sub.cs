namespace Zor.World;

/// <summary>A substitution.</summary>
public sealed class Sub
{
    public int playeronid { get; set; }

    public int playeroffid { get; set; }

    public int time { get; set; }

    /// <summary>Whether the user himself has made the substitution, and not his assistant or another club.</summary>
    public bool IsByUser { get; set; }
}
