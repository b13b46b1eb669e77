using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>How long the user waits for his career: of all Europe, late in its second season.</summary>
public sealed class SaveBench : IBench
{
    private const int Seed = 7;
    private const int Slot = 0;

    public IEnumerable<BenchLine> Run()
    {
        if (Assets.Find(StaticDataParser.DataFileName) == null)
            yield break;
        using var career = new CareerRun(WorldLoader.Load(), new CareerPlan("ENG", 0, Seed, ""));
        career.To(new DateTime(2025, 5, 1));
        yield return new BenchLine("saves: the first save", Measure.Milliseconds(Store), 1000, "ms");
        yield return new BenchLine("saves: each one after it", Measure.Milliseconds(Store), 1000, "ms");
        yield return new BenchLine("saves: open a career", Measure.Milliseconds(() => Save.LoadData(Slot)), 3000, "ms");
        Save.DeleteSaveGame(Slot);
        Save.CurrentSlot = -1;
    }

    private static void Store() => Save.SaveData(Slot, showAnimation: false, firstSave: false);
}
