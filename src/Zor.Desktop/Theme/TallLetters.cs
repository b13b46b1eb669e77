using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// Adapts the theme to other scripts, since its line heights, weights and letter spacing are made for Latin letters. Arabic and Thai
/// letters reach above and below such lines and must not be moved closer together, so they get what their typefaces ask for. So do large
/// letters in Japanese and Korean. None of these typefaces is heavier than bold: heavier letters made by the toolkit would clot.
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
