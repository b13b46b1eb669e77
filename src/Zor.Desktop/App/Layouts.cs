using System.Reflection;
using Avalonia.Controls;
using Avalonia.Markup.Xaml;

namespace Zor.Desktop;

/// <summary>
/// Makes screens, dialogs and widgets from their layout files: "Modals/ConfirmModal" is Layouts/Modals/ConfirmModal.axaml.
/// </summary>
public static class Layouts
{
    private const string Folder = "Layouts/";

    /// <summary>The path of every layout there is.</summary>
    public static IReadOnlyList<string> All { get; } =
        typeof(Layouts)
            .Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
            .Where(entry => entry.Key == "Layout")
            .Select(entry => entry.Value!.Replace('\\', '/')[Folder.Length..^".axaml".Length])
            .Order(StringComparer.Ordinal)
            .ToArray();

    /// <summary>A new copy of a layout. Its id is its name unless the file gives it another.</summary>
    public static Control Create(string path)
    {
        if (
            AvaloniaXamlLoader.Load(new Uri($"avares://{typeof(Layouts).Assembly.GetName().Name}/{Folder}{path}.axaml")) is not Control made
        )
            throw new InvalidDataException($"The layout {path} makes no control");
        if (Node.GetId(made) == null)
            Node.SetId(made, path[(path.LastIndexOf('/') + 1)..]);
        return made;
    }

    public static T Create<T>(string path)
        where T : Control => (T)Create(path);
}
