using System.Text.Json;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>
/// Edits the figures that balance the game. Those of the running game and the managers' talents change at once, the files under "content"
/// with the next start.
/// </summary>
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
        (string Name, Func<Control> Draw)[] sheets =
        [
            .. classes.Select(one => (one.GetType().Name, (Func<Control>)(() => Live(one)))),
            ("Levels of facilities", Levels),
            .. files.Select(file => (file, (Func<Control>)(() => Stored(file)))),
        ];
        var choice = Choice("Values", sheets.Select(sheet => sheet.Name), 0, Show);
        DockPanel.SetDock(choice, Dock.Top);
        Show(0);
        return new DockPanel { Children = { choice, shown } };

        void Show(int at)
        {
            shown.Children.Clear();
            shown.Children.Add(sheets[at].Draw());
        }
    }

    private static DockPanel Stored(string name)
    {
        var file = ContentFile.Of(name);
        return Sheet(
            () => file.Read(),
            (path, text) =>
            {
                string? fault = file.Write(path, text);
                if (fault == null && name == "ManagerTraitsJson.json")
                    UserManagerProfileController.RefreshTraits();
                return fault;
            },
            "Changes Exported"
        );
    }

    /// <summary>The requirements of each level of the facilities.</summary>
    private static DockPanel Levels()
    {
        var values = (
            from facility in FacilitiesConstants.CONST_FACILITY_TECH_TREES
            from level in facility.Value.Levels
            from name in new[]
            {
                nameof(FacilityLevel.Cost),
                nameof(FacilityLevel.DaysToComplete),
                nameof(FacilityLevel.ManagerLevelRequired),
            }
            select (Path: $"{facility.Key} {level.Level} {name}", Level: level, Field: typeof(FacilityLevel).GetProperty(name)!)
        ).ToDictionary(value => value.Path);
        var sheet = Sheet(
            () => values.Values.Select(value => (value.Path, $"{value.Field.GetValue(value.Level)}")),
            (path, text) =>
            {
                if (!values.TryGetValue(path, out var value))
                    return "Choose a row";
                if (DebugDataController.ParseValue(text, value.Field.GetValue(value.Level)) is not { } number)
                    return "The value stays as it was";
                Game.IsChangedByDeveloper = true;
                value.Field.SetValue(value.Level, number);
                return null;
            },
            "Value changed"
        );
        sheet.Children.Insert(0, ExportButton(DebugDataController.WriteFacilitiesData));
        return sheet;
    }

    private static DockPanel Live(DebugDataController config)
    {
        return new DockPanel
        {
            Children =
            {
                ExportButton(folder => Write(config, folder)),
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

    /// <summary>A button that writes the figures into the files that the game reads at every start.</summary>
    private static Button ExportButton(Action<string> write)
    {
        var export = Do("Write them into content/DataConfig", Export);
        export.Margin = new Avalonia.Thickness(0, 0, 0, 12);
        DockPanel.SetDock(export, Dock.Top);
        return export;

        void Export()
        {
            if (ContentFile.Folder is not { } folder)
            {
                Say("The game does not run from its sources", ToastKind.Bad);
                return;
            }
            try
            {
                write(Directory.CreateDirectory(Path.Combine(folder, "DataConfig")).FullName);
                Say("Changes Exported", ToastKind.Good);
            }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
            {
                Say(fault.Message, ToastKind.Bad);
            }
        }
    }

    private static void Write(DebugDataController config, string folder)
    {
        var values = PropertySheet.FieldsOf(config.GetType(), null).ToDictionary(field => field.Name, field => field.GetValue(null));
        File.WriteAllText(
            Path.Combine(folder, config.GetType().Name + ".json"),
            JsonSerializer.Serialize(values, new JsonSerializerOptions { WriteIndented = true }) + "\n"
        );
    }

    /// <summary>A table of paths and their values, and above it a field that edits the chosen one.</summary>
    /// <param name="write">Receives a path and its new value, and returns what is wrong with it.</param>
    private static DockPanel Sheet(Func<IEnumerable<(string Path, string Value)>> read, Func<string, string, string?> write, string done)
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
                    string? fault = write(path.Text!, value.Text ?? "");
                    Say(fault ?? done, fault == null ? ToastKind.Good : ToastKind.Bad);
                    list.Rows = Rows();
                }
            )
        );
        bar.Margin = new Avalonia.Thickness(0, 0, 0, 12);
        DockPanel.SetDock(bar, Dock.Top);
        return new DockPanel { Children = { bar, list } };

        List<string[]> Rows() => [.. read().Select(leaf => new[] { leaf.Path, leaf.Value })];
    }
}
