using ME;

namespace Zor.World;

/// <summary>One number for each player of a side, such as his rating or his passes, and the average over a part of the side.</summary>
public sealed class AssManTeam
{
    private readonly OrderedDictionary<int, (TacticalPos Position, float Value)> values = [];

    public static PitchArea GetPitchAreaFromTacticalPos(TacticalPos position) =>
        position switch
        {
            TacticalPos.DC or TacticalPos.DLR => PitchArea.Defenders,
            >= TacticalPos.DM and <= TacticalPos.AMLR => PitchArea.Midfielders,
            TacticalPos.FC or TacticalPos.FLR => PitchArea.Forwards,
            _ => PitchArea.None,
        };

    /// <param name="number">The player's number. A second value for the same player replaces the first.</param>
    public void AddPlayer(int number, TacticalPos position, float value) => values[number] = (position, value);

    /// <summary>The average over all players in an area; 0 when there are none.</summary>
    public float GetAverageValueForArea(TacticalPos position) => Mean(known => position == TacticalPos.ALL_ROLES || known == position);

    public float GetAverageValueForPitchArea(PitchArea area) => Mean(known => GetPitchAreaFromTacticalPos(known) == area);

    private float Mean(Func<TacticalPos, bool> counts) =>
        values.Values.Where(known => counts(known.Position)).Select(known => known.Value).DefaultIfEmpty().Average();
}
