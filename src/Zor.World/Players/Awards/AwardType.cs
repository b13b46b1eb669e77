namespace Zor.World;

/// <summary>What a player can win.</summary>
public enum AwardType
{
    ClubPlayerMonth = 0,
    LeaguePlayerMonth = 1,
    LeagueTeamMonth = 2,
    ClubPlayerYear = 3,
    LeaguePlayerYear = 4,
    LeagueYoungPlayerYear = 5,
    LeagueGoldenBoot = 6,
    LeagueGoldenGlove = 7,
    LeaguePlaymaker = 8,
    LeagueTeamYear = 9,
    ContiTeamYear = 10,
    WorldPlayerYear = 11,
    WorldGKYear = 12,
    WorldPlayerYearRunnerUp = 13,
    WorldGKYearRunnerUp = 14,
    Goal50 = 15,
    ZoZeU19 = 16,
}
