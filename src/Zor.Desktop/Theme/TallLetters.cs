using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// The theme sets its lines, weights and the room between letters for Latin ones. Arabic and Thai letters stand above and below those lines
/// and may not be drawn together, so they get what their typefaces ask for. So do large ones of the Far East. None of these typefaces is
/// heavier than bold: what the toolkit would make of them clots.
/// </summary>
static class TallLetters
{
    private const double Large = 44;

    private static bool AreWritten => AppState.CustomerLang is "ar_EG" or "th_TH";

    private static bool AreFull => AppState.CustomerLang is "ja_JP" or "ko_KR";

    public static void MakeRoom()
    {
        TextBlock.LineHeightProperty.OverrideMetadata<TextBlock>(
            new StyledPropertyMetadata<double>(
                double.NaN,
                coerce: (_, height) => AreWritten || AreFull && height > Large ? double.NaN : height
            )
        );
        TextBlock.LetterSpacingProperty.OverrideMetadata<TextBlock>(
            new StyledPropertyMetadata<double>(0, coerce: (_, spacing) => AreWritten ? 0 : spacing)
        );
        TextBlock.FontWeightProperty.OverrideMetadata<TextBlock>(
            new StyledPropertyMetadata<FontWeight>(
                FontWeight.Normal,
                coerce: (_, weight) => weight > FontWeight.Bold && (AreWritten || AreFull) ? FontWeight.Bold : weight
            )
        );
    }
}
