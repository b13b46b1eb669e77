namespace Zor.World;

/// <summary>The scouts' work.</summary>
[Pending("Scouting: nobody is sent out, so nobody returns.")]
public static class Scouting
{
    public static void Init()
    {
    }

    public static void CreateStartGameScoutReports()
    {
    }

    /// <summary>Whether a report has come in.</summary>
    public static bool Process() => false;
}
