/*
 * Looks names up in the tables of EnumPrecompute with the enum value as index; TeamID.UNDEFINED is
 * caught first and has its own string.
 */
using Zor.Core;

namespace ME;

/// <summary>The names of the match's enumeration members.</summary>
public static class EnumNames
{
    extension(EnumPrecompute)
    {
        public static string TeamID_ToString(TeamID val) =>
            val == TeamID.UNDEFINED ? EnumPrecompute.TeamID_UNDEFINED : EnumPrecompute.TeamID_DATA[(int)val];

        public static string playerAction_ToString(playerAction val) => EnumPrecompute.playerAction_DATA[(int)val];
    }
}
