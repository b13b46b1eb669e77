namespace Zor.Desktop;

/// <summary>What a button sounds like when it is pressed.</summary>
public enum ButtonSound
{
    /// <summary>Buttons that close something and those that add one have a click of their own, which their id tells; all others click.</summary>
    ById,
    Click,
    Close,
    Tiny,
    None,
}
