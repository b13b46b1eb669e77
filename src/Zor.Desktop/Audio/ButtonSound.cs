namespace Zor.Desktop;

/// <summary>What a button sounds like when it is pressed.</summary>
public enum ButtonSound
{
    /// <summary>
    /// The usual sound of such a button: one click for buttons that close something, which their id tells, another for those that add one,
    /// and a third for all others.
    /// </summary>
    ById,
    Click,
    Close,
    Tiny,
    None,
}
