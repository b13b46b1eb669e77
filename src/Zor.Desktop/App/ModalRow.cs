namespace Zor.Desktop;

/// <summary>What the window knows of one kind of dialog before it opens. Every subsystem adds the rows of its own dialogs.</summary>
/// <param name="Path">The layout.</param>
/// <param name="TitleKey">The key of its title. None keeps the layout's own.</param>
public sealed record ModalRow(string Path, TextKey? TitleKey = null)
{
    /// <summary>What the dialog is asked for by, where it is not the name of its layout.</summary>
    public string Name { get; init; } = Path[(Path.LastIndexOf('/') + 1)..];

    /// <summary>False for dialogs that want an answer, and for those that fill the window, where no place is beside them.</summary>
    public bool ClosesByPressBeside { get; init; } = true;

    /// <summary>False for dialogs that want an answer.</summary>
    public bool ClosesByEscape { get; init; } = true;

    /// <summary>A list that leads to pages: it stands again when the user comes back from there.</summary>
    public bool ComesBack { get; init; }

    /// <summary>The shop: it comes back to the front instead of opening twice, and wakes up when a dialog over it closes.</summary>
    public bool IsShop { get; init; }

    /// <summary>False for what brings its own ground, such as a choice over the 3D picture.</summary>
    public bool Dims { get; init; } = true;
}
