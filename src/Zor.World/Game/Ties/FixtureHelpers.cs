namespace Zor.World;

/// <summary>The short names with which a match is shown while it is played.</summary>
public static class FixtureHelpers
{
    private const short Hinted = 1513;
    private const short Neighbour = 403;

    /// <summary>Two clubs with the same short name are told apart when they meet.</summary>
    public static string GetClubShortNameForMatchDay(short clubId, short opponentId) =>
        Club.GetClubDataID(clubId) == Hinted && Club.GetClubDataID(opponentId) == Neighbour
            ? "HDH"
            : Game.clubData(clubId)?.ShortName ?? "";

    public static string GetInternationalShortNameForMatchDay(int teamId) => Game.GetInternationalTeam(teamId)?.ShortName ?? "";
}
