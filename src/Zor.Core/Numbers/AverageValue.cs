namespace Zor.Core;

/// <summary>A running average that also counts the zeros in it.</summary>
public class AverageValue
{
    public float Total;
    public int Counter;

    /// <summary>How many of the amounts were zero; the save does not keep it.</summary>
    public int Counter0;

    public float Calculate => Counter < 1 ? 0f : Total / Counter;

    public void Add(int amount) => Add((float)amount);

    public void Add(float amount)
    {
        Total += amount;
        Counter++;
        if (amount == 0f)
            Counter0++;
    }

    public void RemoveOne(float amount)
    {
        Total -= amount;
        Counter--;
    }

    public void Reset()
    {
        Total = 0f;
        Counter = 0;
        Counter0 = 0;
    }
}
