namespace Zor.World;

/// <summary>Who has come to a squad and left it, by position.</summary>
public sealed class SquadActivityData
{
    public SquadActivityRoleData Goalkeeper { get; } = new();

    public SquadActivityRoleData Defender { get; } = new();

    public SquadActivityRoleData Midfielder { get; } = new();

    public SquadActivityRoleData Attacker { get; } = new();

    /// <summary>Null for a position that there is not.</summary>
    public SquadActivityRoleData? this[ePlayerPosition role] =>
        role switch
        {
            ePlayerPosition.Goalkeeper => Goalkeeper,
            ePlayerPosition.Defender => Defender,
            ePlayerPosition.Midfielder => Midfielder,
            ePlayerPosition.Attacker => Attacker,
            _ => null,
        };
}
