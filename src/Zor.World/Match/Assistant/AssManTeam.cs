using ME;

namespace Zor.World;

/// <summary>One figure for each man of a side, whatever it counts, and its mean over a part of the side.</summary>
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

    /// <param name="number">Of the man whose figure it is; a second one takes the place of the first.</param>
    public void AddPlayer(int number, TacticalPos position, float value) => values[number] = (position, value);

    /// <summary>Over everybody who plays there; 0 when nobody does.</summary>
    public float GetAverageValueForArea(TacticalPos position) => Mean(known => position == TacticalPos.ALL_ROLES || known == position);

    public float GetAverageValueForPitchArea(PitchArea area) => Mean(known => GetPitchAreaFromTacticalPos(known) == area);

    private float Mean(Func<TacticalPos, bool> counts) =>
        values.Values.Where(known => counts(known.Position)).Select(known => known.Value).DefaultIfEmpty().Average();
}
