namespace Zor.Desktop;

/// <summary>What the window knows of one kind of dialog before it opens. Every subsystem adds the rows of its own dialogs.</summary>
/// <param name="Path">The layout.</param>
/// <param name="TitleKey">The key of its title. None keeps the layout's own.</param>
public sealed record ModalRow(string Path, TextKey? TitleKey = null)
{
    /// <summary>The name by which other code finds the dialog, unless set that of its layout.</summary>
    public string Name { get; init; } = Path[(Path.LastIndexOf('/') + 1)..];

    /// <summary>
    /// Whether a press beside the dialog closes it. False for dialogs that want an answer, and for those that fill the window.
    /// </summary>
    public bool ClosesByPressBeside { get; init; } = true;

    /// <summary>Whether Escape closes the dialog. False for dialogs that want an answer.</summary>
    public bool ClosesByEscape { get; init; } = true;

    /// <summary>Whether the dialog opens again when the user comes back from a page that it led to.</summary>
    public bool ComesBack { get; init; }

    /// <summary>
    /// True for the shop: instead of opening twice it comes to the front, and it shows itself again when a dialog over it closes.
    /// </summary>
    public bool IsShop { get; init; }

    /// <summary>
    /// Whether the window behind the dialog is dimmed. False for dialogs with a background of their own, such as a choice over the 3D
    /// picture.
    /// </summary>
    public bool Dims { get; init; } = true;
}
