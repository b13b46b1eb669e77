namespace Zor.World;

/// <summary>What a player did in one season, by the kind of competition.</summary>
public sealed class PlayerSeasonStats
{
    public PlayerSeasonStats(PlayerData playerData, int seasonID)
    {
        SeasonID = seasonID;
        LeagueStats = playerData.CareerStats.CompetitionTypeStats(CompetitionType.League, playerData.Id, seasonID);
        CupStats = playerData.CareerStats.CompetitionTypeStats(CompetitionType.Cup, playerData.Id, seasonID);
        ContinentalStats = playerData.CareerStats.CompetitionTypeStats(CompetitionType.Continental, playerData.Id, seasonID);
        AllStats = StatContainer.SumOf([.. LeagueStats, .. CupStats, .. ContinentalStats]);
    }

    public int SeasonID { get; }

    public List<StatContainer> LeagueStats { get; }

    public List<StatContainer> CupStats { get; }

    public List<StatContainer> ContinentalStats { get; }

    public StatContainer AllStats { get; }
}
