namespace Zor.World;

public partial class Association
{
    /// <summary>The leagues that are being played.</summary>
    public static List<ChosenLeague> GetAllLeagues(int assocID) =>
        Game.GetInstance().g_season.Leagues.FindAll(league => league.AssocID == assocID);

    /// <summary>The cups that are being played.</summary>
    public static List<Cup> GetAllCups(int assocID) => Game.GetInstance().g_season.Cups.FindAll(cup => cup.AssocID == assocID);

    public static int GetNumberOfDivisions(int associd) => GetAllLeagues(associd).Count;

    /// <summary>The clubs of the top division. After the first season clubs have changed leagues, so their own records decide.</summary>
    public static List<short> GetTopDivisionClubs(int associd)
    {
        if (GetTopDivision(associd) is not { } league)
            return [];
        return Game.GetInstance().g_association_seasonlog.ContainsKey(associd)
            ? GetClubList(associd).Where(id => Game.clubData(id)!.Division == 0).Take(league.NumTeams).ToList()
            : [.. league.ClubIDs];
    }
}
