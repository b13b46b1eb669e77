namespace Zor.World;

/// <summary>The best players of the clubs that a career follows.</summary>
public static class Top50Players
{
    public const int GOAL50_RATING = 87;

    private const int Enough = 50;

    /// <summary>The best first. Players who are as good as the fiftieth are included, so there may be more than 50.</summary>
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
