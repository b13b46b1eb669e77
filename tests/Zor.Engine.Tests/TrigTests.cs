namespace ME.Tests;

public class TrigTests
{
    /// <summary>A match is the same on every machine only if no float differs.</summary>
    [Fact]
    public void QuickAnglesAreThoseOfTheLibraryToTheLastBit()
    {
        var chance = new Random(7);
        List<float> values = [0f, -0f, 1f, -1f, float.Epsilon, float.MaxValue, float.PositiveInfinity, float.NaN, MathF.PI, -MathF.PI / 2f];
        for (int i = 0; i < 100_000; i++)
            values.Add((float)((chance.NextDouble() - 0.5) * Math.Pow(10.0, chance.Next(-6, 5))));
        for (int i = 0; i < values.Count; i++)
        {
            float x = values[i],
                y = values[chance.Next(i % 2 == 0 ? 10 : values.Count)];
            Assert.Equal((float)Math.Atan2(y, x), Trig.Atan2(y, x), Same);
            Assert.Equal((float)Math.Acos(x), Trig.Acos(x), Same);
            Assert.Equal((float)Math.Sin(x), Trig.Sin(x), Same);
            Assert.Equal((float)Math.Cos(x), Trig.Cos(x), Same);
        }

        static bool Same(float a, float b) =>
            BitConverter.SingleToInt32Bits(a) == BitConverter.SingleToInt32Bits(b) || float.IsNaN(a) && float.IsNaN(b);
    }
}
