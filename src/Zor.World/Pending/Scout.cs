namespace Zor.World;

/// <summary>Reports of the coaches.</summary>
[Pending("Coach reports: there are none to throw away.")]
public sealed class Scout
{
    /// <summary>-1 for none.</summary>
    public int id { get; set; } = -1;

    public static void DeleteCoachReports()
    {
    }
}
