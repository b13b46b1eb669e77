using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>
/// The theme sets its lines and the room between letters for Latin ones. Arabic and Thai letters stand above and below those lines
/// and may not be drawn together, so they get what their typefaces ask for.
/// </summary>
static class TallLetters
{
    private static bool AreWritten => AppState.CustomerLang is "ar_EG" or "th_TH";

    public static void MakeRoom()
    {
        TextBlock.LineHeightProperty.OverrideMetadata<TextBlock>(
            new StyledPropertyMetadata<double>(double.NaN, coerce: (_, height) => AreWritten ? double.NaN : height)
        );
        TextBlock.LetterSpacingProperty.OverrideMetadata<TextBlock>(
            new StyledPropertyMetadata<double>(0, coerce: (_, spacing) => AreWritten ? 0 : spacing)
        );
    }
}
