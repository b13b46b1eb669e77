using ME;

namespace Zor.World;

/// <summary>Which part of the pitch a player belongs to.</summary>
public static class AssManTeam
{
    public static PitchArea GetPitchAreaFromTacticalPos(TacticalPos position) =>
        position switch
        {
            TacticalPos.DC or TacticalPos.DLR => PitchArea.Defenders,
            >= TacticalPos.DM and <= TacticalPos.AMLR => PitchArea.Midfielders,
            TacticalPos.FC or TacticalPos.FLR => PitchArea.Forwards,
            _ => PitchArea.None,
        };
}
