namespace Zor.World;

/// <summary>A substitution.</summary>
public sealed class Sub
{
    public int playeronid { get; set; }

    public int playeroffid { get; set; }

    public int time { get; set; }
}
