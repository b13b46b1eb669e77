namespace ME;

/// <summary>What a player's role makes of him as a dribbler.</summary>
/// <param name="Attack">how much he belongs out wide</param>
/// <param name="Freedom">how much he may do on his own</param>
/// <param name="Pace">how gladly he knocks the ball past a man</param>
/// <param name="Skill">how gladly he takes a man on</param>
/// <param name="BylineFrom">how far from his own goal line he begins to look for the other one</param>
/// <param name="TakesOnMidfielders">whether he goes at a midfielder in his way</param>
internal readonly record struct DribblerRole(
    float Attack,
    float Freedom,
    float Pace,
    float Skill,
    float BylineFrom,
    bool Wide = false,
    bool TakesOnMidfielders = false
)
{
    public static DribblerRole Of(PlayerRoles role) =>
        role switch
        {
            PlayerRoles.BALL_PLAYING_DEF => new(0.1f, 0.1f, 0.5f, 0.37f, 16.5f),
            PlayerRoles.BALL_WINNING_MID => new(0.1f, 0.1f, 0.5f, 0.37f, 16.5f, TakesOnMidfielders: true),
            PlayerRoles.FULL_BACK or PlayerRoles.WIDE_MID => new(0.85f, 0.6f, 0.65f, 0.44f, 16.5f, Wide: true),
            PlayerRoles.WING_BACK or PlayerRoles.WINGER or PlayerRoles.WIDE_FORWARD => new(1f, 1f, 1f, 0.44f, 52f, Wide: true),
            PlayerRoles.DEEP_LYING_PLAYMAKER or PlayerRoles.GENERAL_MID or PlayerRoles.PLAYMAKER => new(
                0.2f,
                0.4f,
                0.6f,
                0.78999996f,
                16.5f,
                TakesOnMidfielders: true
            ),
            PlayerRoles.BOX_TO_BOX => new(0.3f, 0.6f, 0.75f, 1f, 16.5f, TakesOnMidfielders: true),
            PlayerRoles.ADV_PLAYMAKER => new(0.3f, 0.6f, 0.75f, 1f, 16.5f),
            PlayerRoles.SUPPORT_STRIKER
            or PlayerRoles.TARGET_MAN
            or PlayerRoles.FINISHER
            or PlayerRoles.DEEP_LYING_FORWARD
            or PlayerRoles.GENERAL_FORWARD => new(0.4f, 0.7f, 0.8f, 0.51f, 52f),
            _ => new(0f, 0f, 0.5f, 0.3f, 16.5f),
        };
}
