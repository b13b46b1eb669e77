namespace Zor.World;

/// <summary>The winner of a season's award. Where there are several winners, the best comes first.</summary>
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

    /// <summary>The awards of the world, and those of the top league in the user's country.</summary>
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
