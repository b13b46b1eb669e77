namespace Zor.World;

public partial class InternationalTeam
{
    /// <summary>Who of the squad has done something most often for his country, over all years; null while nobody has.</summary>
    public (PlayerData Player, int Total)? GetPlayerWithHighestStat(StatType statType)
    {
        (PlayerData, int)? best = null;
        int most = 0;
        foreach (var player in Squad.playerData)
        {
            int total = CapsOf(player).Sum(entry => entry.GetStat(statType));
            if (total > most)
                (best, most) = ((player, total), total);
        }
        return best;
    }

    /// <summary>What he did for his country, this year and before.</summary>
    public static IEnumerable<StatContainer> CapsOf(PlayerData player) =>
        SQLiteService
            .Current.internationalCareerTbl.CareersForPlayerId(player.Id)
            .Select(row => row.ToStatContainer())
            .Concat(
                InternationalController
                    .Instance.PlayerController.InternationalPlayers.GetValueOrDefault(player.Id)
                    ?.InternationalCareerStats.SeasonStats.AllStats
                    ?? []
            );
}
