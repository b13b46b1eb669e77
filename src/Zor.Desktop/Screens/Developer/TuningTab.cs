using System.Globalization;
using System.Text.Json;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>
/// Edits the figures that balance the game. Those of the running game and the managers' talents change at once and last until it ends, if
/// they are not written; the files under "content" change with the next start.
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

    private const string TalentsFile = "ManagerTraitsJson.json";

    /// <summary>What has been changed of the managers' talents since the start, by its path in their file.</summary>
    private static readonly Dictionary<string, string> changedTalents = [];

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
            ("Talents of managers", Talents),
            .. files.Where(file => file != TalentsFile).Select(file => (file, (Func<Control>)(() => Stored(file)))),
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
        return Sheet(() => file.Read(), file.Write, "Changes Exported");
    }

    /// <summary>The requirements of each level of the facilities.</summary>
    private static DockPanel Levels()
    {
        var sheet = Members(
            from facility in FacilitiesConstants.CONST_FACILITY_TECH_TREES
            from level in facility.Value.Levels
            from name in new[]
            {
                nameof(FacilityLevel.Cost),
                nameof(FacilityLevel.DaysToComplete),
                nameof(FacilityLevel.ManagerLevelRequired),
            }
            select ($"{facility.Key} {level.Level} {name}", (object)level, name)
        );
        sheet.Children.Insert(0, ExportButton(DebugDataController.WriteFacilitiesData));
        return sheet;
    }

    private static DockPanel Talents()
    {
        string[] ofTalent =
        [
            nameof(ManagerTrait.TraitName),
            nameof(ManagerTrait.Type),
            nameof(ManagerTrait.Area),
            nameof(ManagerTrait.Affect),
            nameof(ManagerTrait.BaseTrait),
            nameof(ManagerTrait.LevelCount),
        ];
        string[] ofLevel = [nameof(ManagerTraitLevel.LevelCost), nameof(ManagerTraitLevel.AffectAmount)];
        var sheet = Members(
            UserManagerProfileController.StaticTraits.SelectMany(trait =>
                ofTalent
                    .Select(name => ($"ManagerTraits[{trait.TraitID}].{name}", (object)trait, name))
                    .Concat(
                        from level in trait.Levels.Index()
                        from name in ofLevel
                        select ($"ManagerTraits[{trait.TraitID}].Levels[{level.Index}].{name}", (object)level.Item, name)
                    )
            ),
            (path, value) =>
            {
                changedTalents[path] = value;
                UserManagerProfileController.RefreshTraits();
            }
        );
        sheet.Children.Insert(0, ExportButton(_ => WriteTalents()));
        return sheet;
    }

    /// <exception cref="IOException">The file cannot be written.</exception>
    private static void WriteTalents()
    {
        var file = ContentFile.Of(TalentsFile);
        foreach (var (path, value) in changedTalents)
            if (file.Write(path, value) is { } fault)
                throw new IOException(fault);
    }

    /// <summary>A table of the members of objects, which change for the running game.</summary>
    /// <param name="members">Each with its path, its object and its name.</param>
    /// <param name="changed">Called with the path and the new value, as it stands in files.</param>
    private static DockPanel Members(IEnumerable<(string Path, object Owner, string Name)> members, Action<string, string>? changed = null)
    {
        var values = members.ToDictionary(
            member => member.Path,
            member => (member.Owner, Field: member.Owner.GetType().GetProperty(member.Name)!)
        );
        return Sheet(
            () => values.Select(value => (value.Key, $"{Plain(value.Value.Field.GetValue(value.Value.Owner))}")),
            (path, text) =>
            {
                if (!values.TryGetValue(path, out var value))
                    return "Choose a row";
                if (DebugDataController.ParseValue(text, Plain(value.Field.GetValue(value.Owner))) is not { } parsed)
                    return "The value stays as it was";
                Game.IsChangedByDeveloper = true;
                var type = value.Field.PropertyType;
                value.Field.SetValue(value.Owner, type.IsEnum ? Enum.ToObject(type, parsed) : parsed);
                changed?.Invoke(
                    path,
                    parsed is bool isSo ? (isSo ? "true" : "false") : string.Create(CultureInfo.InvariantCulture, $"{parsed}")
                );
                return null;
            },
            "Value changed"
        );

        // Kinds are numbers in files.
        static object? Plain(object? value) => value is Enum kind ? Convert.ToInt32(kind, CultureInfo.InvariantCulture) : value;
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
        var export = Do("Write them into content", Export);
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
