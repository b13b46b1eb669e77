using ME;
using static Zor.Core.Translation;

namespace Zor.Desktop;

/// <summary>Says what a role on the pitch asks of a player.</summary>
public static class RolesTranslationStore
{
    // csharpier-ignore
    private static readonly Dictionary<PlayerRoles, string> Keys = new()
    {
        [PlayerRoles.KEEPER] = Key("p-role-gk"),
        [PlayerRoles.MODERN_KEEPER] = Key("p-role-mk"),
        [PlayerRoles.STOPPER] = Key("p-role-stop"),
        [PlayerRoles.GENERAL_DEF] = Key("p-role-gdef"),
        [PlayerRoles.BALL_PLAYING_DEF] = Key("p-role-bpd"),
        [PlayerRoles.FULL_BACK] = Key("p-role-fb"),
        [PlayerRoles.WING_BACK] = Key("p-role-wb"),
        [PlayerRoles.BALL_WINNING_MID] = Key("p-role-bwmid"),
        [PlayerRoles.DEEP_LYING_PLAYMAKER] = Key("p-role-dlp"),
        [PlayerRoles.BOX_TO_BOX] = Key("p-role-b2b"),
        [PlayerRoles.GENERAL_MID] = Key("p-role-gmid"),
        [PlayerRoles.PLAYMAKER] = Key("p-role-playmaker"),
        [PlayerRoles.WIDE_MID] = Key("p-role-wmid"),
        [PlayerRoles.WINGER] = Key("p-role-wing"),
        [PlayerRoles.ADV_PLAYMAKER] = Key("p-role-advplay"),
        [PlayerRoles.SUPPORT_STRIKER] = Key("p-role-supportst"),
        [PlayerRoles.TARGET_MAN] = Key("p-role-target"),
        [PlayerRoles.FINISHER] = Key("p-role-finish"),
        [PlayerRoles.WIDE_FORWARD] = Key("p-role-wfor"),
        [PlayerRoles.DEEP_LYING_FORWARD] = Key("p-role-dlf"),
        [PlayerRoles.GENERAL_FORWARD] = Key("p-role-gfor"),
    };

    public static string GetPlayerRoleDescription(PlayerRoles role) =>
        role == PlayerRoles.EMPTY ? ""
        : Keys.TryGetValue(role, out string? key) ? GetText(key)
        : $"NO TRANSLATION FOR {role}";
}
