namespace ME;

/// <summary>Where men of each role range around their place, as strips of triangles; x points to the goal they attack.</summary>
public static class FormationZoneData
{
    /// <summary>The zones of each role while its side has the ball.</summary>
    // csharpier-ignore
    private static readonly Dictionary<PlayerRoles, v2d[]> attackingRoleFormationZones = new()
    {
        [PlayerRoles.EMPTY] = [new(2f, 2f), new(2f, -2f), new(-2f, 2f), new(-2f, -2f)],
        [PlayerRoles.STOPPER] = [new(10.9f, 5f), new(10.9f, -2f), new(8.9f, 7f), new(8.9f, -4f), new(-1f, 7f), new(-1f, -4f)],
        [PlayerRoles.BALL_PLAYING_DEF] = [new(25.7f, 5f), new(25.7f, -2f), new(23.7f, 7f), new(23.7f, -4f), new(-1f, 7f), new(-1f, -4f)],
        [PlayerRoles.GENERAL_DEF] = [new(5f, 5f), new(5f, -2f), new(3f, 7f), new(3f, -4f), new(-1f, 7f), new(-1f, -4f)],
        [PlayerRoles.FULL_BACK] = [new(26.8f, 8.1f), new(27.1f, -1f), new(-1f, 8.7f), new(-1f, -1f)],
        [PlayerRoles.WING_BACK] = [new(50.4f, 13.2f), new(50.4f, -1.6f), new(-1f, 13.2f), new(-1f, -1.6f)],
        [PlayerRoles.GENERAL_MID] = [new(27.9f, 7.4f), new(27.9f, -6.8f), new(-12.5f, 7.4f), new(-12.5f, -6.8f)],
        [PlayerRoles.BOX_TO_BOX] = [new(50.8f, 7.4f), new(50.8f, -6.8f), new(-0.7f, 7.4f), new(-0.7f, -6.8f)],
        [PlayerRoles.PLAYMAKER] = [new(16.5f, 5f), new(16.5f, -5f), new(11.5f, 10f), new(11.5f, -10f), new(-2f, 12.3f), new(-2f, -14f), new(-4f, 2f), new(-4f, -2f)],
        [PlayerRoles.BALL_WINNING_MID] = [new(8.2f, 8.9f), new(8.2f, -9.1f), new(-8.1f, 8.9f), new(-8.1f, -9.1f)],
        [PlayerRoles.DEEP_LYING_PLAYMAKER] = [new(6.4f, 2f), new(6.4f, -2f), new(-0.8f, 14f), new(-0.5f, -14.1f), new(-5f, 10f), new(-5f, -10f), new(-10f, 9.8f), new(-10f, -10f), new(-13.3f, 0.1f)],
        [PlayerRoles.WIDE_MID] = [new(33f, 15.9f), new(33f, -3.7f), new(-2f, 15.9f), new(-2f, -3.7f)],
        [PlayerRoles.WINGER] = [new(44.2f, -17.3f), new(40.8f, 10.1f), new(28.4f, -18.7f), new(23.8f, 11.3f), new(26.5f, -6.9f), new(-1f, 12f), new(-1f, -2f)],
        [PlayerRoles.ADV_PLAYMAKER] = [new(25.7f, 15.5f), new(25.7f, -14.5f), new(20.7f, 20.5f), new(20.7f, -19.5f), new(-2f, 17.5f), new(-2f, -16.2f), new(-4f, 15.5f), new(-4f, -14.2f)],
        [PlayerRoles.SUPPORT_STRIKER] = [new(23.4f, 9.5f), new(23.4f, -10.3f), new(11f, 11.2f), new(11f, -11.9f), new(-2f, 14.3f), new(-2f, -15.3f)],
        [PlayerRoles.GENERAL_FORWARD] = [new(16.2f, 20.1f), new(16.2f, -20f), new(-2f, 20.1f), new(-2f, -20f)],
        [PlayerRoles.TARGET_MAN] = [new(16.2f, 20.1f), new(16.2f, -20f), new(-2f, 20.1f), new(-2f, -20f)],
        [PlayerRoles.FINISHER] = [new(21.6f, 20.1f), new(21.6f, -19.9f), new(-1f, 20.1f), new(-1f, -19.9f)],
        [PlayerRoles.WIDE_FORWARD] = [new(34.9f, -19.8f), new(33.6f, 8.7f), new(25.1f, -20f), new(23.8f, 11.3f), new(21.6f, -3.5f), new(-1f, 12f), new(-1f, -2f)],
        [PlayerRoles.DEEP_LYING_FORWARD] = [new(5.5f, 20.2f), new(5.5f, -20.2f), new(-13.5f, 20.2f), new(-13.5f, -20.2f)],
    };

    /// <summary>The zones of each role while the other side has the ball.</summary>
    // csharpier-ignore
    private static readonly Dictionary<PlayerRoles, v2d[]> defendingRoleFormationZones = new()
    {
        [PlayerRoles.EMPTY] = [new(2f, 2f), new(2f, -2f), new(-2f, 2f), new(-2f, -2f)],
        [PlayerRoles.GENERAL_DEF] = [new(4.1f, 4.5f), new(4.1f, -4.3f), new(-0.4f, 4.5f), new(-0.4f, -4.3f)],
        [PlayerRoles.WING_BACK] = [new(12.6f, 5.1f), new(12.6f, -4.5f), new(-0.3f, 5.1f), new(-0.3f, -4.5f)],
        [PlayerRoles.GENERAL_MID] = [new(9.1f, 3.1f), new(9.1f, -3.6f), new(-5.9f, 5.3f), new(-5.9f, -5.6f)],
        [PlayerRoles.BOX_TO_BOX] = [new(8.2f, 5.8f), new(8.2f, -5.8f), new(-10.9f, 5.8f), new(-10.9f, -5.8f)],
        [PlayerRoles.BALL_WINNING_MID] = [new(6.6f, 12.7f), new(6.6f, -12.8f), new(-4.2f, 12.7f), new(-4.2f, -12.8f)],
        [PlayerRoles.WIDE_MID] = [new(9.1f, 8.8f), new(9.1f, -5.5f), new(-5.9f, 8.8f), new(-5.9f, -5.5f)],
        [PlayerRoles.DEEP_LYING_FORWARD] = [new(2f, 2f), new(2f, -2f), new(-4.3f, 4.1f), new(-4.1f, -4.1f), new(-12.1f, 9.7f), new(-12.1f, -9.8f)],
    };

    /// <summary>Gives all roles that have a zone another one, so that zones can be tuned in the running game.</summary>
    public static void Replace(v2d[] zone, v2d[] by)
    {
        foreach (var zones in (ReadOnlySpan<Dictionary<PlayerRoles, v2d[]>>)[attackingRoleFormationZones, defendingRoleFormationZones])
        foreach (var role in zones.Where(entry => entry.Value == zone).Select(entry => entry.Key).ToList())
            zones[role] = by;
    }

    public static v2d[] GetAttackingRoleFormationZone(PlayerRoles role) =>
        attackingRoleFormationZones.GetValueOrDefault(role) ?? attackingRoleFormationZones[PlayerRoles.EMPTY];

    /// <summary>Several roles share a zone when they defend.</summary>
    public static v2d[] GetDefendingRoleFormationZone(PlayerRoles role) =>
        defendingRoleFormationZones[
            role switch
            {
                PlayerRoles.STOPPER or PlayerRoles.GENERAL_DEF or PlayerRoles.BALL_PLAYING_DEF or PlayerRoles.FULL_BACK =>
                    PlayerRoles.GENERAL_DEF,
                PlayerRoles.WING_BACK or PlayerRoles.WINGER or PlayerRoles.WIDE_FORWARD => PlayerRoles.WING_BACK,
                PlayerRoles.BALL_WINNING_MID
                or PlayerRoles.DEEP_LYING_PLAYMAKER
                or PlayerRoles.ADV_PLAYMAKER
                or PlayerRoles.SUPPORT_STRIKER
                or PlayerRoles.TARGET_MAN
                or PlayerRoles.FINISHER
                or PlayerRoles.GENERAL_FORWARD => PlayerRoles.BALL_WINNING_MID,
                PlayerRoles.GENERAL_MID or PlayerRoles.PLAYMAKER => PlayerRoles.GENERAL_MID,
                PlayerRoles.BOX_TO_BOX or PlayerRoles.WIDE_MID or PlayerRoles.DEEP_LYING_FORWARD => role,
                _ => PlayerRoles.EMPTY,
            }
        ];
}
