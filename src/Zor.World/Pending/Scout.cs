namespace Zor.World;

/// <remarks>Reports of the coaches.</remarks>
[Pending("Coach reports: there are none to throw away.")]
public sealed partial class Scout
{
    public static void DeleteCoachReports()
    {
    }
}
