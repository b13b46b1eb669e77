namespace Zor.Desktop;

/// <summary>What a button sounds like when it is pressed.</summary>
public enum ButtonSound
{
    /// <summary>Buttons that close something have a click of their own, as their id tells, and so have those that add one; all others click.</summary>
    ById,
    Click,
    Close,
    Tiny,
    None,
}
