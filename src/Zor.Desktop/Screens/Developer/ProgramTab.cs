using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The running program: its memory, and switches that last until it ends.</summary>
public sealed class ProgramTab : DeveloperTab
{
    public override string Name => "Program";

    public override Control Draw()
    {
        var memory = new RichText { Text = "Not measured yet" };
        var contents = new MemorySheet { Height = 380 };
        return Page(
            [
                Pose.Box(
                    "Memory",
                    memory,
                    Do("Measure it", Measure),
                    Do("Collect what nobody holds", () => Collect(Measure)),
                    Line(contents.Buttons),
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
                        "Pages explain themselves",
                        ["as for users", "all, each time"],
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

    private static void Forget()
    {
        TutorialController.ClearTutorialHistory();
        Say("All explanations are forgotten");
    }
}
