namespace Zor.World;

/// <summary>The jobs of a manager, the latest last.</summary>
public sealed class CareerEntryList
{
    public CareerEntryList() { }

    public CareerEntryList(CareerEntry first) => CareerEntries.Add(first);

    public List<CareerEntry> CareerEntries { get; set; } = [];
}
