namespace Zor.World;

/// <summary>Who won a prize of a season, the best first where there are several.</summary>
public sealed record AwardOutcome(string Season, AwardType Type, IReadOnlyList<AwardsContainer> Winners)
{
    private static readonly AwardType[] Shown =
    [
        AwardType.WorldPlayerYear,
        AwardType.WorldGKYear,
        AwardType.ContiTeamYear,
        AwardType.Goal50,
        AwardType.ZoZeU19,
        AwardType.ClubPlayerYear,
        AwardType.LeaguePlayerYear,
        AwardType.LeagueYoungPlayerYear,
        AwardType.LeagueGoldenBoot,
        AwardType.LeaguePlaymaker,
        AwardType.LeagueGoldenGlove,
    ];

    /// <summary>The prizes of the world and of the league in which the career stands.</summary>
    public static IReadOnlyList<AwardOutcome> Of(Game game)
    {
        var awards = game.sqLiteService.playerAwardTbl;
        int league = Association.GetTopDivision(Game.CurrentUserClubAssociationID)?.Id ?? 0;
        return
        [
            .. awards
                .Seasons.SelectMany(
                    season => Shown,
                    (season, type) =>
                        new AwardOutcome(
                            season,
                            type,
                            type is >= AwardType.LeaguePlayerYear and <= AwardType.LeaguePlaymaker
                                ? awards.GetLeagueSeasonAward(type, season, league)
                                : awards.GetSeasonAward(type, season)
                        )
                )
                .Where(outcome => outcome.Winners.Count > 0),
        ];
    }
}
