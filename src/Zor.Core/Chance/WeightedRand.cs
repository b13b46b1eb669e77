namespace Zor.Core;

/// <summary>
/// Picks a value from rows of value and weight, with one draw. It uses the career's random numbers unless another generator is given.
/// </summary>
public static class WeightedRand
{
    public static byte GetValue(byte[][] data) =>
        (byte)Pick(Career.Current.Random, data, data.Length, static (table, row, cell) => table[row][cell]);

    public static short GetValue(short[][] data) =>
        (short)Pick(Career.Current.Random, data, data.Length, static (table, row, cell) => table[row][cell]);

    public static int GetValue(int[,] data) => GetValue(data, Career.Current.Random);

    public static int GetValue(int[,] data, RNG random) =>
        Pick(random, data, data.GetLength(0), static (table, row, cell) => table[row, cell]);

    public static short GetValue(short[,] data) =>
        (short)Pick(Career.Current.Random, data, data.GetLength(0), static (table, row, cell) => table[row, cell]);

    public static byte GetValue(byte[,] data) =>
        (byte)Pick(Career.Current.Random, data, data.GetLength(0), static (table, row, cell) => table[row, cell]);

    public static int GetValue(List<int[]> data) =>
        Pick(Career.Current.Random, data, data.Count, static (table, row, cell) => table[row][cell]);

    private static int Pick<T>(RNG random, T table, int rows, Func<T, int, int, int> cell)
    {
        int total = 0;
        for (int row = 0; row < rows; row++)
            total += cell(table, row, 1);
        int pick = Rand.Remainder(random.GetRand(), total);
        int sum = 0;
        for (int row = 0; row < rows; row++)
        {
            sum += cell(table, row, 1);
            if (pick < sum)
                return cell(table, row, 0);
        }
        return 0;
    }
}
