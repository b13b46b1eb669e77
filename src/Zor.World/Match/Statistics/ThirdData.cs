using System.Numerics;
using ME;

namespace Zor.World;

/// <summary>Counts events for each third of the pitch, beginning at the home side's goal.</summary>
public sealed class ThirdData
{
    private readonly int[] counts = new int[3];

    public void AddPosition(v3d position) => counts[PitchAreaCalculator.GetPitchThird(new Vector3(position.vx, 0f, 0f)) - 1]++;

    public float[] GetThirdData() => [counts[0], counts[1], counts[2]];

    /// <summary>The shares in percent. They are NaN while nothing was counted.</summary>
    public float[] GetThirdPercentages()
    {
        float total = GetTotalData();
        return [counts[0] / total * 100f, counts[1] / total * 100f, counts[2] / total * 100f];
    }

    public int GetTotalData() => counts.Sum();
}
