namespace Zor.World;

/// <summary>Reads everything that a screen could show about clubs and their players, to check that reading changes nothing.</summary>
public static class PeopleLook
{
    /// <summary>
    /// Reads from some clubs all over the world. The sum is only returned so that the compiler does not leave out the reading.
    /// </summary>
    public static long AtEverything(Game game, int clubs)
    {
        long sum = 0;
        int step = Math.Max(game.g_ClubData.Count / clubs, 1);
        for (int i = 0; i < game.g_ClubData.Count; i += step)
        {
            var club = game.g_ClubData.GetAt(i).Value;
            sum += club.AverageRating + club.FanbaseToday + club.squad.TotalValue + LeagueData.GetRatingQuick(club.LeagueID);
            foreach (var player in club.squad.playerData)
                sum += At(player);
        }
        return sum;
    }

    private static long At(PlayerData player)
    {
        var attributes = Attribs.GetAttributesForDisplay(player);
        return player.Value
            + player.DisplayRating
            + player.Morale
            + player.Fitness
            + player.RetirementAge
            + player.PotentialAge
            + (int)player.RatingState
            + player.Contract.YearsLeft
            + (player.WillRetireSoon ? 1 : 0)
            + (player.HasConcern ? 1 : 0)
            + (int)player.Ambition
            + (int)player.Loyalty
            + (int)player.Compatibility
            + (player.FindStatusInfo()?.Fitness ?? 0)
            + (long)attributes.groupedAttrs.Sum()
            + Player.GetPlayerInfoString(player, player.ClubId).Length
            + player.PositionMask
            + player.Age;
    }
}
