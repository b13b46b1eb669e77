using ME;
using static Zor.Core.Translation;

namespace Zor.Desktop;

/// <summary>Says what a role on the pitch asks of a player.</summary>
public static class RolesTranslationStore
{
    // csharpier-ignore
    private static readonly Dictionary<PlayerRoles, TextKey> Keys = new()
    {
        [PlayerRoles.KEEPER] = "p-role-gk",
        [PlayerRoles.MODERN_KEEPER] = "p-role-mk",
        [PlayerRoles.STOPPER] = "p-role-stop",
        [PlayerRoles.GENERAL_DEF] = "p-role-gdef",
        [PlayerRoles.BALL_PLAYING_DEF] = "p-role-bpd",
        [PlayerRoles.FULL_BACK] = "p-role-fb",
        [PlayerRoles.WING_BACK] = "p-role-wb",
        [PlayerRoles.BALL_WINNING_MID] = "p-role-bwmid",
        [PlayerRoles.DEEP_LYING_PLAYMAKER] = "p-role-dlp",
        [PlayerRoles.BOX_TO_BOX] = "p-role-b2b",
        [PlayerRoles.GENERAL_MID] = "p-role-gmid",
        [PlayerRoles.PLAYMAKER] = "p-role-playmaker",
        [PlayerRoles.WIDE_MID] = "p-role-wmid",
        [PlayerRoles.WINGER] = "p-role-wing",
        [PlayerRoles.ADV_PLAYMAKER] = "p-role-advplay",
        [PlayerRoles.SUPPORT_STRIKER] = "p-role-supportst",
        [PlayerRoles.TARGET_MAN] = "p-role-target",
        [PlayerRoles.FINISHER] = "p-role-finish",
        [PlayerRoles.WIDE_FORWARD] = "p-role-wfor",
        [PlayerRoles.DEEP_LYING_FORWARD] = "p-role-dlf",
        [PlayerRoles.GENERAL_FORWARD] = "p-role-gfor",
    };

    public static string GetPlayerRoleDescription(PlayerRoles role) =>
        role == PlayerRoles.EMPTY ? ""
        : Keys.TryGetValue(role, out TextKey? key) ? GetText(key)
        : $"NO TRANSLATION FOR {role}";
}
