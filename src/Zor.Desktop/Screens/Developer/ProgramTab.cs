using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The running program: its memory, and switches that last until it ends.</summary>
public sealed class ProgramTab : DeveloperTab
{
    private static MemoryContents? lastLook;

    public override string Name => "Program";

    public override Control Draw()
    {
        var memory = new RichText { Text = "Not measured yet" };
        var contents = new Panel { Height = 380 };
        return Page(
            [
                Pose.Box(
                    "Memory",
                    memory,
                    Do("Measure it", Measure),
                    Do("Collect what nobody holds", () => Collect(Measure)),
                    Line(Do("What takes it, by class", () => Look(isSingle: false)), Do("The largest things", () => Look(isSingle: true))),
                    new StepBar(
                        "Over the running game",
                        ["hidden", "shown"],
                        MemoryOverlay.IsShown ? 1 : 0,
                        shown => MemoryOverlay.IsShown = shown == 1
                    )
                ),
                Pose.Box(
                    "Windows",
                    Do("Explain every page once more", () => Forget()),
                    new StepBar(
                        "What explains itself does so",
                        ["once", "each time"],
                        TutorialController.DevelopmentTesting ? 1 : 0,
                        each => TutorialController.DevelopmentTesting = each == 1
                    ),
                    Do(
                        "Change the culture",
                        () =>
                            (
                                (DebugCultureInfo)
                                    ModalController.Instance.DisplayModal(new ModalRow("Modals/DebugCultureInfo"), "Change Culture Info")
                            ).Init()
                    ),
                    Do("Report an error", () => Debug.LogError("An error on demand"))
                ),
            ],
            [
                Pose.Box(
                    "Parts of a match",
                    [
                        .. Enum.GetValues<MemoryOption.Type>()
                            .Select(option => new StepBar(
                                MemoryOption.GetTypeName(option),
                                ["off", "on"],
                                MemoryOptions.GetMemoryOptionEnabled(option) ? 1 : 0,
                                on => MemoryOptions.SetMemoryOptionEnabled(option, on == 1)
                            )),
                    ]
                ),
                contents,
            ]
        );

        void Look(bool isSingle)
        {
            var now = MemoryContents.Take();
            contents.Children.Clear();
            contents.Children.Add(isSingle ? Largest(now) : Classes(now, lastLook));
            lastLook = now;
        }

        void Measure()
        {
            var (width, height) = Stage.Current is { Bounds: var room } ? ((int)room.Width, (int)room.Height) : (0, 0);
            memory.Text =
                $"The window: <b>{width} × {height}, {AspectRatioCalculator.GetAspectRatio(width, height)}</b>\n"
                + $"The process: <b>{MemoryValueConversion.ToPrettySize(Environment.WorkingSet)}</b>\n"
                + $"The game's objects: <b>{MemoryValueConversion.ToPrettySize(GC.GetTotalMemory(false))}</b>\n"
                + $"Thrown away so far: <b>{MemoryValueConversion.ToPrettySize(GC.GetTotalAllocatedBytes())}</b>";
        }
    }

    public static void Collect(Action collected)
    {
        for (int i = 0; i < 2; i++)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
        }
        collected();
    }

    private static DataSheet Classes(MemoryContents now, MemoryContents? before) =>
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

    private static DataSheet Largest(MemoryContents now) =>
        new(("What", 0), ("Kb", 80))
        {
            Rows = [.. now.Largest.Select(one => new[] { one.Name, $"{one.Bytes / MemoryValueConversion.OneKb}" })],
        };

    private static void Forget()
    {
        TutorialController.ClearTutorialHistory();
        Say("All explanations are forgotten");
    }
}
