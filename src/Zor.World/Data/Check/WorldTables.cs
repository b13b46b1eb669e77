using System.Globalization;

namespace Zor.World;

/// <summary>Two tables in which people see at a glance whether a built world is believable.</summary>
public static class WorldTables
{
    private const int Top = 85;

    public static IEnumerable<string> Lines(Game game)
    {
        yield return $"{"league", -34} clubs  mean  best worst   age  home";
        foreach (var league in game.g_LeagueData.Values)
        {
            var ratings = league.Clubs.ConvertAll(club => ClubRule.ElevenOf(club).Sum() / 11.0);
            var players = league.Clubs.SelectMany(club => club.squad.playerData).ToList();
            double home = players.Average(p => p.CountryDataID == league.AssociationID ? 1.0 : 0);
            yield return string.Create(
                CultureInfo.InvariantCulture,
                $"{CountryData.GetCode(league.AssociationID)} {league.Division} {league.Name, -28} {ratings.Count, 5} "
            )
                + string.Create(
                    CultureInfo.InvariantCulture,
                    $"{ratings.Average(), 5:0.0} {ratings.Max(), 5:0.0} {ratings.Min(), 5:0.0} {players.Average(p => p.Age), 5:0.0} {home, 5:P0}"
                );
        }
        var guide = PlayerPotentialManager.PlayerPotentialAllocationManager.PotentialAllocationGuide.OrderBy(g => g.Key).ToList();
        yield return "";
        yield return "players by potential    " + string.Join("", guide.Select(g => $"{g.Key, 5}"));
        yield return "places in a career      " + string.Join("", guide.Select(g => $"{g.Value, 5}"));
        foreach (var age in game.g_PlayerData.Values.Where(p => p.SupposedPotential >= Top).GroupBy(p => p.Age).OrderBy(g => g.Key))
            yield return $"aged {age.Key}                 "
                + string.Join("", guide.Select(g => $"{age.Count(p => p.SupposedPotential == g.Key), 5}"));
        yield return "";
    }
}
