namespace Zor.Desktop;

/// <summary>Finds clubs and people by a part of their names, whatever the accents.</summary>
public static class WorldSearch
{
    private const int Most = 100;

    public static IEnumerable<Found> Find(string text)
    {
        string wanted = Helpers.ForSearch(text);
        var game = Game.GetInstance();
        var teams = game.g_InternationalTeam.Values.Select(team => new Found(
            InternationalTeam.GetName(team.AssociationID),
            "National team",
            team.CountryData.ContinentName,
            Looks.Nation(team.AssociationID).Badge,
            browser => browser.Open(team)
        ));
        var clubs = game
            .g_ClubData.Values.Where(club => game.g_LeagueData.ContainsKey(club.LeagueID))
            .Where(club => Helpers.ForSearch(club.Name).Contains(wanted))
            .Select(club => new Found(
                club.Name,
                "Club",
                club.League.Name,
                new BadgeRecipe(Looks.Club(club.ID)),
                browser => browser.Open(club)
            ));
        var players = game
            .g_PlayerData.Values.Where(player => player.ClubData is { } club && game.g_LeagueData.ContainsKey(club.LeagueID))
            .Where(player => Helpers.ForSearch(player.Name).Contains(wanted))
            .Select(player => new Found(
                player.Name,
                "Player",
                player.ClubData!.Name,
                Looks.Player(player),
                _ => PlayerOutlookSheet.Open(player.Id)
            ));
        return teams.Where(team => Helpers.ForSearch(team.Name).Contains(wanted)).Concat(clubs).Concat(players).Take(Most);
    }

    /// <summary>The best player of that name, also among free agents and those who have retired.</summary>
    public static PlayerData? FindPlayer(string text)
    {
        string wanted = Helpers.ForSearch(text);
        return wanted.Length == 0
            ? null
            : Game.GetInstance()
                .g_PlayerData.Values.Where(player => Helpers.ForSearch(player.Name).Contains(wanted))
                .MaxBy(player => player.CacheRating);
    }
}
