using System.Diagnostics.CodeAnalysis;

namespace Zor.Core;

/// <summary>
/// The key of a text. Where one is asked for, write it as a plain string: the build refuses it unless it has an English text.
/// Strings that are known only at run time need a [TextFamily], or <see cref="Unchecked"/>. The empty key stands for no text.
/// </summary>
public sealed record TextKey
{
    private TextKey(string name) => Name = name;

    /// <summary>The name of the key in the text files.</summary>
    public string Name { get; }

    [return: NotNullIfNotNull(nameof(name))]
    public static implicit operator TextKey?(string? name) => name == null ? null : new(name);

    /// <summary>A key from a save or the game's data, which the build cannot check.</summary>
    public static TextKey Unchecked(string name) => new(name);

    public override string ToString() => Name;
}
