using Zor.Core;

namespace ME;

/// <summary>The role that a player's positions suggest before anyone has chosen one.</summary>
public static class MatchdayHelpers
{
    private const PlayerPosition Defence = PlayerPosition.DL | PlayerPosition.DC | PlayerPosition.DR;
    private const PlayerPosition DefensiveMidfield = PlayerPosition.DML | PlayerPosition.DMC | PlayerPosition.DMR;
    private const PlayerPosition Midfield = PlayerPosition.ML | PlayerPosition.MC | PlayerPosition.MR;
    private const PlayerPosition AttackingMidfield = PlayerPosition.AML | PlayerPosition.AMC | PlayerPosition.AMR;
    private const PlayerPosition Attack = PlayerPosition.FL | PlayerPosition.FC | PlayerPosition.FR;

    /// <summary>The deepest line that he can play in decides. Left and right are not treated alike, and squads are built on that.</summary>
    public static PlayerRoles GetPlayerDescriptionFromPosition(PlayerPosition position)
    {
        bool Plays(PlayerPosition places) => (position & places) != 0;

        if (Plays(PlayerPosition.GK))
            return PlayerRoles.KEEPER;
        if (Plays(Defence))
        {
            if (Plays(PlayerPosition.DC))
                return Plays(PlayerPosition.DL | PlayerPosition.DR | PlayerPosition.DML | PlayerPosition.DMR)
                    ? PlayerRoles.GENERAL_DEF
                    : PlayerRoles.STOPPER;
            if (Plays(PlayerPosition.DR | PlayerPosition.DMR))
                return PlayerRoles.GENERAL_DEF;
            return Plays(PlayerPosition.DML) ? PlayerRoles.WING_BACK : PlayerRoles.FULL_BACK;
        }
        if (Plays(DefensiveMidfield))
            return Plays(PlayerPosition.DMC) ? PlayerRoles.BALL_WINNING_MID : PlayerRoles.WING_BACK;
        if (Plays(AttackingMidfield))
        {
            if (!Plays(PlayerPosition.AMC))
                return PlayerRoles.WINGER;
            return Plays(Attack) ? PlayerRoles.DEEP_LYING_FORWARD : PlayerRoles.ADV_PLAYMAKER;
        }
        if (Plays(Midfield))
            return Plays(PlayerPosition.MC) ? PlayerRoles.GENERAL_MID : PlayerRoles.WIDE_MID;
        if (Plays(PlayerPosition.FL))
            return Plays(PlayerPosition.FC) ? PlayerRoles.GENERAL_FORWARD : PlayerRoles.WIDE_FORWARD;
        if (Plays(PlayerPosition.FR))
            return PlayerRoles.WIDE_FORWARD;
        return Plays(PlayerPosition.FC) ? PlayerRoles.TARGET_MAN : PlayerRoles.EMPTY;
    }
}
