using System.Text.Json;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The figures that the game is balanced with: those of the running game change at once, the talents of managers too, those of the other files under "content" with the next start.</summary>
public sealed class TuningTab : DeveloperTab
{
    private static readonly DebugDataController[] classes =
    [
        new FinanceConfig(),
        new FacilitiesConfig(),
        new TrainingConfig(),
        new ManagerLevelConfig(),
    ];

    public override string Name => "Tuning";

    public override Control Draw()
    {
        var shown = new Panel { Margin = new Avalonia.Thickness(0, 12, 0, 0) };
        string[] files = ContentFile.Folder is { } folder
            ? [.. Directory.EnumerateFiles(folder, "*.json").Select(file => Path.GetFileName(file)).Order(StringComparer.Ordinal)]
            : [];
        var choice = Choice("Values", classes.Select(one => one.GetType().Name).Concat(files), 0, Show);
        DockPanel.SetDock(choice, Dock.Top);
        Show(0);
        return new DockPanel { Children = { choice, shown } };

        void Show(int at)
        {
            shown.Children.Clear();
            shown.Children.Add(at < classes.Length ? Live(classes[at]) : Stored(files[at - classes.Length]));
        }
    }

    private static DockPanel Stored(string name) =>
        Stored(ContentFile.Of(name), name == "ManagerTraitsJson.json" ? UserManagerProfileController.RefreshTraits : () => { });

    private static DockPanel Live(DebugDataController config)
    {
        var export = Do("Write them into content/DataConfig", () => Export(config));
        export.Margin = new Avalonia.Thickness(0, 0, 0, 12);
        DockPanel.SetDock(export, Dock.Top);
        return new DockPanel
        {
            Children =
            {
                export,
                PropertySheet.Of(
                    config.GetType(),
                    null,
                    () =>
                    {
                        Game.IsChangedByDeveloper = true;
                        Say("Value changed");
                    }
                ),
            },
        };
    }

    /// <summary>The game reads this file at every start.</summary>
    private static void Export(DebugDataController config)
    {
        if (ContentFile.Folder is not { } folder)
        {
            Say("The game does not run from its sources", ToastKind.Bad);
            return;
        }
        try
        {
            string name = config.GetType().Name,
                path = Path.Combine(Directory.CreateDirectory(Path.Combine(folder, "DataConfig")).FullName, name + ".json");
            var values = PropertySheet.FieldsOf(config.GetType(), null).ToDictionary(field => field.Name, field => field.GetValue(null));
            File.WriteAllText(path, JsonSerializer.Serialize(values, new JsonSerializerOptions { WriteIndented = true }) + "\n");
            Say("Changes Exported", ToastKind.Good);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Say(fault.Message, ToastKind.Bad);
        }
    }

    /// <param name="written">Told after each change.</param>
    private static DockPanel Stored(ContentFile file, Action written)
    {
        var (path, value) = (Pose.Text("Choose a row", "t2"), new TextBox { Width = 360 });
        path.VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center;
        var list = new DataSheet(("Where", 0), ("Value", 480)) { Rows = Rows() };
        list.Chosen += row => (path.Text, value.Text) = (row[0], row[1]);
        var bar = Line(
            path,
            value,
            Do(
                "Write it",
                () =>
                {
                    string? fault = file.Write(path.Text!, value.Text ?? "");
                    if (fault == null)
                        written();
                    Say(fault ?? "Changes Exported", fault == null ? ToastKind.Good : ToastKind.Bad);
                    list.Rows = Rows();
                }
            )
        );
        bar.Margin = new Avalonia.Thickness(0, 0, 0, 12);
        DockPanel.SetDock(bar, Dock.Top);
        return new DockPanel { Children = { bar, list } };

        List<string[]> Rows() => [.. file.Read().Select(leaf => new[] { leaf.Path, leaf.Value })];
    }
}
