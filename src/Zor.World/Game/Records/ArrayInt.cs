namespace Zor.World;

/// <summary>A saved array of whole numbers.</summary>
public sealed class ArrayInt
{
    public int[] Array { get; set; } = [];

    public int this[int index]
    {
        get => Array[index];
        set => Array[index] = value;
    }

    public int Length => Array.Length;
}
