namespace Zor.Core;

/// <summary>A running average with the smallest and the largest value seen.</summary>
public class MinMaxAvgValue : AverageValue
{
    /// <summary>int.MaxValue until a value has been seen.</summary>
    public int minValue = int.MaxValue;

    public int maxValue;

    /// <summary>Reads 0 before the first value; writing keeps the smaller one.</summary>
    public int MinValue
    {
        get => minValue == int.MaxValue ? 0 : minValue;
        set => minValue = Math.Min(minValue, value);
    }

    /// <summary>Writing keeps the larger one.</summary>
    public int MaxValue
    {
        get => maxValue;
        set => maxValue = Math.Max(maxValue, value);
    }

    public void Initialise(int min, int max, float avg)
    {
        MinValue = min;
        MaxValue = max;
        Add(avg);
    }

    public void AddValue(int value)
    {
        Add(value);
        MinValue = value;
        MaxValue = value;
    }

    public bool IsInRange(int value) => MinValue <= value && value <= maxValue;
}
