namespace Zor.World;

public partial class Competition
{
    public static string GetName(int compid) =>
        Game.GetInstance().g_competitions.TryGetValue(compid, out var competition) ? competition.Name : Translation.GetText("unknown");

    /// <summary>The first competition in which the club stands, -1 when there is none.</summary>
    public static int GetCompetitionForClub(short clubid)
    {
        foreach (var (id, competition) in Game.GetInstance().g_competitions)
            if (competition.ClubIDs.Contains(clubid) || competition.Qualifiers.InCup.Contains(clubid) || competition.Cup.InCup.Contains(clubid))
                return id;
        return -1;
    }

    public static List<int> GetCompetitionsListForGivenContinent(int continentId) =>
        Game.GetInstance().g_competitions.Where(entry => entry.Value.Continents.Contains(continentId)).Select(entry => entry.Key).ToList();

    /// <summary>Those of national teams are joined by their tournaments.</summary>
    public static void RefreshScheduleAfterGameLoad() => Game.GetInstance().g_season.Schedule.JoinWithCalendar(Game.GetInstance().g_competitions.Values
        .Where(competition => competition.IsClubMode)
        .SelectMany(competition => (IEnumerable<Turn>)[.. competition.Groups.SelectMany(group => group.Turns), .. competition.Cup.Turn, .. competition.Qualifiers.Turn]));
}
