using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Measures saving and loading a career of all Europe, late in its second season.</summary>
public sealed class SaveBench : IBench
{
    private const int Seed = 7;
    private const int Slot = 0;

    public IEnumerable<BenchLine> Run()
    {
        // The game does this while it shows its title page.
        Save.PrepareLoading();
        using var career = new CareerRun(WorldLoader.Load(), new CareerPlan("ENG", 0, Seed, ""));
        yield return new BenchLine("saves: the first day of a career", Measure.Milliseconds(Store), 700, "ms");
        for (var month = new DateTime(2023, 8, 1); month <= new DateTime(2025, 5, 1); month = month.AddMonths(1))
        {
            career.To(month);
            Store();
        }
        career.To(new DateTime(2025, 5, 8));
        yield return new BenchLine("saves: a week of its second season", Measure.Milliseconds(Store), 150, "ms");
        yield return new BenchLine("saves: open a career", Measure.Milliseconds(() => Save.LoadData(Slot)), 350, "ms");
        Save.DeleteSaveGame(Slot);
        Save.CurrentSlot = -1;
    }

    private static void Store() => Save.SaveData(Slot, showAnimation: false, firstSave: false);
}
