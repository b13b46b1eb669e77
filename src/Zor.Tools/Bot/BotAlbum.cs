using Avalonia.VisualTree;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>Checks what is on the screen, and saves a picture of each page and dialog when it first appears.</summary>
public sealed class BotAlbum
{
    private readonly Driver driver;
    private readonly BotReport report;
    private readonly string folder;
    private readonly HashSet<string> met = [];

    public BotAlbum(Driver driver, BotReport report, string folder)
    {
        (this.driver, this.report, this.folder) = (driver, report, Path.Combine(folder, "pages"));
        // Pictures of an earlier run are deleted.
        if (Directory.Exists(this.folder))
            Directory.Delete(this.folder, recursive: true);
        Directory.CreateDirectory(this.folder);
    }

    public int Count => met.Count;

    public void Visit()
    {
        driver.Check();
        string name = driver.Look(NameOfView);
        if (!met.Add(name))
            return;
        driver.TakePicture(Path.Combine(folder, $"{met.Count:00}-{name}.png"));
        report.Step($"meet {name}");
    }

    private static string NameOfView() =>
        ModalController.Instance.Top is { } dialog ? Clean(Node.GetId(dialog) ?? dialog.GetType().Name)
        : UI.Current is { } hub
            ? $"{hub.g_currentscreen}-{Clean(hub.Frame.GetVisualDescendants().OfType<GamePage>().FirstOrDefault()?.GetType().Name ?? "")}"
        : Clean(Stage.Current!.Page.Shown?.GetType().Name ?? "nothing");

    private static string Clean(string name) => new([.. name.Where(char.IsLetterOrDigit)]);
}
