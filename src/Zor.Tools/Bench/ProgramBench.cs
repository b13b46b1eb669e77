using System.Globalization;
using Zor.Core;

namespace Zor.Tools;

/// <summary>
/// Measures what runs in every frame, and reports how long the last run of the build server's checks took on this machine.
/// </summary>
public sealed class ProgramBench : IBench
{
    private const int Many = 1_000_000;

    private static readonly MemoryOption.Type[] Switches = Enum.GetValues<MemoryOption.Type>();

    public IEnumerable<BenchLine> Run()
    {
        yield return new("one answer of a memory switch", Measure.Nanoseconds(Many, AskSwitches), 10, "ns");
        yield return new("its allocation", Measure.Bytes(Many, AskSwitches), 0, "bytes");
        string? seconds = Assets.Repository is string root ? Path.Combine(root, "artifacts", "ci.seconds") : null;
        if (File.Exists(seconds))
            yield return new("the whole of .ci/run", double.Parse(File.ReadAllText(seconds), CultureInfo.InvariantCulture) / 60, 7, "min");
        else
            Console.WriteLine("the whole of .ci/run: it has not been run here");
    }

    private static void AskSwitches(int calls)
    {
        int on = 0;
        for (int i = 0; i < calls; i++)
            on += MemoryOptions.GetMemoryOptionEnabled(Switches[i % Switches.Length]) ? 1 : 0;
        GC.KeepAlive(on == calls ? typeof(ProgramBench) : null);
    }
}
