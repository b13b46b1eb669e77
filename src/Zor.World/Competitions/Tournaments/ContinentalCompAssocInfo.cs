namespace Zor.World;

/// <summary>How many places of an association lead into a continental competition.</summary>
public sealed class ContinentalCompAssocInfo
{
    public int associd { get; set; }

    public int minteams { get; set; }
}
