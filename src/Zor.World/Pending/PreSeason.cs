namespace Zor.World;

/// <summary>The weeks before a season.</summary>
[Pending("Pre-season tournaments: there are none.")]
public static class PreSeason
{
    public static bool isPreseasonTournamentActive => false;
}
