namespace Zor.World;

/// <summary>The best players of the clubs that a career follows.</summary>
public static class Top50Players
{
    public const int GOAL50_RATING = 87;

    private const int Enough = 50;

    /// <summary>Best first. Whoever is as good as the fiftieth is on the list too.</summary>
    public static List<int> GetTop50Players()
    {
        var game = Game.GetInstance();
        var competing = game
            .g_competitions.Values.Where(competition => competition.IsClubMode)
            .SelectMany(competition => competition.ClubIDs)
            .ToHashSet();
        var players = game
            .g_ClubData.Values.Where(club => game.ChosenCountries.Contains(club.AssociationID) || competing.Contains(club.ID))
            .SelectMany(club => club.squad.playerData)
            .Select(player => (player.Id, Rating: player.DisplayRating))
            .ToList();
        int threshold = GOAL50_RATING;
        while (threshold > 0 && players.Count(entry => entry.Rating >= threshold) < Enough)
            threshold--;
        return
        [
            .. players
                .Where(entry => entry.Rating >= threshold)
                .OrderByDescending(entry => entry.Rating)
                .Select(entry => entry.Id)
                .Distinct(),
        ];
    }
}
