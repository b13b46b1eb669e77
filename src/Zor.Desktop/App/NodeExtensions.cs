using Avalonia.Controls;
using Avalonia.LogicalTree;

namespace Zor.Desktop;

/// <summary>Finds parts of layouts by path: "TopPanel/CloseBtn". A path skips parts without an id, and also finds hidden parts.</summary>
public static class NodeExtensions
{
    private const string Copy = "(Clone)";

    /// <summary>
    /// The part at a path. A missing part is a mistake in the layout: debug builds throw, others log it and go on with an empty part.
    /// </summary>
    public static T Node<T>(this ILogical root, string path)
        where T : Control, new()
    {
        if (root.TryNode<T>(path) is { } found)
            return found;
        string message =
            $"{(root as Control)?.GetType().Name} \"{(root is Control control ? Desktop.Node.GetId(control) : null)}\" has no {typeof(T).Name} at \"{path}\"";
#if DEBUG
        throw new KeyNotFoundException(message);
#else
        Debug.LogError(message);
        return new T();
#endif
    }

    public static Control Node(this ILogical root, string path) => root.Node<Control>(path);

    /// <summary>The part at a path, or null where a layout may do without it.</summary>
    public static T? TryNode<T>(this ILogical root, string path)
        where T : Control => Below(root, path.Split('/'), 0).OfType<T>().FirstOrDefault();

    public static Control? TryNode(this ILogical root, string path) => root.TryNode<Control>(path);

    /// <summary>Sets the id of a part and returns the part.</summary>
    public static T Id<T>(this T part, string id)
        where T : Control
    {
        Desktop.Node.SetId(part, id);
        return part;
    }

    /// <summary>The first shown part whose chain of ids ends with the path.</summary>
    public static Control? FindShown(this ILogical root, string path) => Shown(root, [.. path.Split('/').Select(Plain)]);

    private static Control? Shown(ILogical parent, string[] wanted)
    {
        foreach (var child in parent.LogicalChildren)
        {
            var part = child as Control;
            // Nothing in a hidden part is shown.
            if (part is { IsVisible: false })
                continue;
            if (part != null && Plain(Desktop.Node.GetId(part)) == wanted[^1] && part.IsEffectivelyVisible && EndsWith(part, wanted))
                return part;
            if (Shown(child, wanted) is { } found)
                return found;
        }
        return null;
    }

    private static bool EndsWith(Control part, string[] wanted)
    {
        int left = wanted.Length;
        for (ILogical? at = part; at != null && left > 0; at = at.LogicalParent)
        {
            if (at is not Control control || Desktop.Node.GetId(control) is not { } id)
                continue;
            if (Plain(id) != wanted[--left])
                return false;
        }
        return left == 0;
    }

    private static IEnumerable<Control> Below(ILogical parent, string[] steps, int step)
    {
        foreach (var child in parent.LogicalChildren)
        {
            var control = child as Control;
            string? id = control == null ? null : Desktop.Node.GetId(control);
            if (id == null)
            {
                foreach (var found in Below(child, steps, step))
                    yield return found;
            }
            else if (id == steps[step])
            {
                if (step == steps.Length - 1)
                    yield return control!;
                else
                {
                    foreach (var found in Below(child, steps, step + 1))
                        yield return found;
                }
            }
        }
    }

    private static string Plain(string? id) => id != null && id.EndsWith(Copy, StringComparison.Ordinal) ? id[..^Copy.Length] : id ?? "";
}
