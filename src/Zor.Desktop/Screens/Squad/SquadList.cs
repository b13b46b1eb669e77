namespace Zor.Desktop;

/// <summary>Decides which players each tab of a squad lists, and in what order.</summary>
public static class SquadList
{
    /// <summary>The players of a tab from the goal to the front, the best of a position first.</summary>
    public static List<PlayerData> PlayersOf(Club club, SquadTab tab)
    {
        var players = tab == SquadTab.LoanedOut ? club.squad.LoanedOutPlayers : club.squad.playerData;
        if (tab != SquadTab.LoanedOut)
        {
            // The size of the first team is limited. Players beyond it count as reserves.
            var firstTeam = players.Where(player => player.GetFirstTeam()).Take(Constants.NumFirstTeamPlayers).ToHashSet();
            players = players.FindAll(player => firstTeam.Contains(player) == (tab == SquadTab.FirstTeam));
        }
        return SortSquadByPosAndRating(players);
    }

    /// <summary>The tab that lists a player; null for players of other clubs.</summary>
    public static SquadTab? TabOf(Club club, int player) =>
        Enum.GetValues<SquadTab>().Cast<SquadTab?>().FirstOrDefault(tab => PlayersOf(club, tab!.Value).Exists(other => other.Id == player));

    public static List<PlayerData> SortSquadByPosAndRating(IEnumerable<PlayerData> players) =>
        players.OrderBy(player => player.FavouredPosition()).ThenByDescending(player => player.Rating).ToList();

    /// <summary>The number of players, and the limit if there is one.</summary>
    public static string Count(SquadTab tab, int players) =>
        tab == SquadTab.FirstTeam
            ? Translation.GetText(
                "squad-places",
                ("Number", players.ToString(AppState.Culture)),
                ("Most", Constants.NumFirstTeamPlayers.ToString(AppState.Culture))
            )
            : Counted.Players(players);
}
