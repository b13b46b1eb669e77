namespace Zor.World;

/// <remarks>What prizes are called.</remarks>
public static partial class Awards
{
    /// <summary>The name of a prize; empty for the second and third places of world prizes, which are no prizes.</summary>
    public static string GetAwardName(AwardType type) =>
        type switch
        {
            AwardType.ClubPlayerMonth or AwardType.LeaguePlayerMonth => Translation.GetText("award-potm"),
            AwardType.LeagueTeamMonth => Translation.GetText("award-totm"),
            AwardType.ClubPlayerYear or AwardType.LeaguePlayerYear or AwardType.WorldPlayerYear => Translation.GetText("award-poty"),
            AwardType.LeagueYoungPlayerYear => Translation.GetText("award-ypoty"),
            AwardType.LeagueGoldenBoot => Translation.GetText("award-goldboot"),
            AwardType.LeagueGoldenGlove => Translation.GetText("award-goldglove"),
            AwardType.LeaguePlaymaker => Translation.GetText("award-playmaker"),
            AwardType.LeagueTeamYear or AwardType.ContiTeamYear => Translation.GetText("award-toty"),
            AwardType.WorldGKYear => Translation.GetText("world-goalkeeper-year"),
            AwardType.Goal50 => WithoutBraces("goal50"),
            AwardType.ZoZeU19 => WithoutBraces("best-u19"),
            _ => "",
        };

    private static string WithoutBraces(TextKey key) =>
        Translation.GetText(key).Replace("{", "", StringComparison.Ordinal).Replace("}", "", StringComparison.Ordinal);
}
