using System.Runtime.CompilerServices;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Measures random numbers, money and the built-in tables, which are used millions of times in a season.</summary>
public sealed class RulesBench : IBench
{
    private const int Many = 1_000_000;

    /// <summary>Still enough for the runtime to finish compiling the code before the last round.</summary>
    private const int Some = 200_000;

    public IEnumerable<BenchLine> Run()
    {
        // This comes first, since the tables are built when they are first used.
        yield return new(
            "all round-robin tables built",
            Measure.Milliseconds(() => RuntimeHelpers.RunClassConstructor(typeof(FixtureData).TypeHandle)),
            10,
            "ms"
        );
        yield return new("one look-up of a round-robin table", Measure.Nanoseconds(Many, LookUpTables), 20, "ns");
        yield return new("its allocation", Measure.Bytes(Some, LookUpTables), 0, "bytes");

        Career.Current = new PlainCareer(1, Constants.UnixEpochTime);
        var random = Career.Current.Random;
        yield return new("one draw", Measure.Nanoseconds(Many, calls => Draw(random, calls)), 10, "ns");
        yield return new("its allocation", Measure.Bytes(Some, calls => Draw(random, calls)), 0, "bytes");

        var list = Helpers.CreateRangedList(20);
        yield return new("shuffle of 20 elements", Measure.Nanoseconds(Some, calls => Shuffle(list, calls)) / 1000, 1, "µs");
        yield return new("its allocation", Measure.Bytes(Some, calls => Shuffle(list, calls)), 0, "bytes");
        Career.Close();

        yield return new("one money text", Measure.Nanoseconds(Some, WriteMoney) / 1000, 1, "µs");
        yield return new("injuries of one length", Measure.Nanoseconds(Some, FindInjuries) / 1000, 1, "µs");
    }

    private static void Draw(RNG random, int calls)
    {
        for (int i = 0; i < calls; i++)
            random.GetRand(1, 100);
    }

    private static void Shuffle(List<int> list, int calls)
    {
        for (int i = 0; i < calls; i++)
            list.Shuffle();
    }

    private static void LookUpTables(int calls)
    {
        for (int i = 0; i < calls; i++)
            GC.KeepAlive(FixtureData.GetFixtureArray(18 + i % 2 * 2, 2));
    }

    private static void WriteMoney(int calls)
    {
        for (int i = 0; i < calls; i++)
            MonetaryHelpers.GetValueText(1000.0 * i, true);
    }

    private static void FindInjuries(int calls)
    {
        for (int i = 0; i < calls; i++)
            InjuriesData.GetInjuryIDsFromLength(2 + i % 83);
    }
}
