using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The table of what takes the memory, as last measured.</summary>
public sealed class MemorySheet : Panel
{
    private static MemoryContents? lastLook;

    /// <summary>A button for each of the two lists.</summary>
    public Button[] Buttons =>
        [Pose.Button("Memory by class", () => Look(isSingle: false)), Pose.Button("The largest in memory", () => Look(isSingle: true))];

    private void Look(bool isSingle) =>
        UI.GetInstance()
            .WhenFree(() =>
            {
                var now = MemoryContents.Take();
                Children.Clear();
                Children.Add(isSingle ? Singles(now) : Kinds(now, lastLook));
                lastLook = now;
            });

    private static DataSheet Kinds(MemoryContents now, MemoryContents? before) =>
        new(("Class", 0), ("How many", 90), ("Kb", 80), ("More, Kb", 100))
        {
            Rows =
            [
                .. now
                    .Classes.OrderByDescending(entry => entry.Value.Bytes)
                    .Select(entry =>
                        new[]
                        {
                            entry.Key,
                            $"{entry.Value.Count}",
                            $"{entry.Value.Bytes / MemoryValueConversion.OneKb}",
                            before == null
                                ? ""
                                : $"{(entry.Value.Bytes - before.Classes.GetValueOrDefault(entry.Key).Bytes) / MemoryValueConversion.OneKb}",
                        }
                    ),
            ],
        };

    private static DataSheet Singles(MemoryContents now) =>
        new(("What", 0), ("Kb", 80))
        {
            Rows = [.. now.Largest.Select(one => new[] { one.Name, $"{one.Bytes / MemoryValueConversion.OneKb}" })],
        };
}
