namespace Zor.World;

/// <summary>The patience that each offered squad status costs.</summary>
public sealed class SquadStatusTable
{
    public double KeyPlayer { get; set; }
    public double FirstTeam { get; set; }
    public double Rotation { get; set; }
    public double Backup { get; set; }
    public double HotProspect { get; set; }
    public double Youngster { get; set; }

    public double GetModifier(ePlayerSquadStatus squadStatus) =>
        squadStatus switch
        {
            ePlayerSquadStatus.KeyPlayer => KeyPlayer,
            ePlayerSquadStatus.FirstTeam => FirstTeam,
            ePlayerSquadStatus.Rotation => Rotation,
            ePlayerSquadStatus.Backup => Backup,
            ePlayerSquadStatus.HotProspect => HotProspect,
            ePlayerSquadStatus.Youngster => Youngster,
            _ => 0,
        };
}
