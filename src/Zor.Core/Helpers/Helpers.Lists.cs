namespace Zor.Core;

public static partial class Helpers
{
    /// <summary>0 to count - 1.</summary>
    public static List<int> CreateRangedList(int count) => [.. Enumerable.Range(0, count)];

    public static List<byte> CreateRangedList(byte count)
    {
        var list = new List<byte>(count);
        for (byte i = 0; i < count; i++)
            list.Add(i);
        return list;
    }

    /// <summary>0 to count - 1 in an order drawn from the career's chance.</summary>
    public static List<byte> CreateShuffledRangedList(byte count)
    {
        var list = CreateRangedList(count);
        list.Shuffle();
        return list;
    }
}
