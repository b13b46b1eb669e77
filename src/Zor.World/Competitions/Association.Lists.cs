namespace Zor.World;

public partial class Association
{
    /// <summary>The leagues that are being played.</summary>
    public static List<ChosenLeague> GetAllLeagues(int assocID) =>
        Game.GetInstance().g_season.Leagues.FindAll(league => league.AssocID == assocID);

    /// <summary>The cups that are being played.</summary>
    public static List<Cup> GetAllCups(int assocID) => Game.GetInstance().g_season.Cups.FindAll(cup => cup.AssocID == assocID);

    public static int GetNumberOfDivisions(int associd) => GetAllLeagues(associd).Count;

    /// <summary>Once a season has ended, clubs have changed places and their own record tells where they play.</summary>
    public static List<short> GetTopDivisionClubs(int associd)
    {
        if (GetTopDivision(associd) is not { } league)
            return [];
        return Game.GetInstance().g_association_seasonlog.ContainsKey(associd)
            ? GetClubList(associd).Where(id => Game.clubData(id)!.Division == 0).Take(league.NumTeams).ToList()
            : [.. league.ClubIDs];
    }
}
