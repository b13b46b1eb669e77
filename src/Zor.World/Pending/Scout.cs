namespace Zor.World;

/// <summary>Reports of the coaches.</summary>
[Pending("Coach reports: there are none to throw away.")]
public static class Scout
{
    public static void DeleteCoachReports()
    {
    }
}
