using System.Text.RegularExpressions;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// Chooses the typeface's features for each text. All figures are equally wide, so that columns line up and counters stand still. The
/// typeface then widens hyphens, too, which suits a minus sign but tears words apart ("well - known"), so those in words are left out.
/// Signs stand high, in the middle of figures and of full letters such as Japanese ones. Beside small letters and those of Arabic and Thai,
/// which are as low, the typeface itself raises those that need it.
/// </summary>
static partial class TextFeatures
{
    private const string EqualWidths = "tnum",
        HighSigns = "case";

    private const char EndOfWord = '\u200B';

    private static readonly FontFeatureCollection ofWords = [new() { Tag = EqualWidths }],
        ofFigures = [.. ofWords, new() { Tag = HighSigns }];

    /// <summary>Gives every text of the window its features.</summary>
    public static void Choose()
    {
        TextBlock.TextProperty.Changed.AddClassHandler<StyledElement>(Choose);
        Run.TextProperty.Changed.AddClassHandler<StyledElement>(Choose);
    }

    /// <summary>The features for a text that is drawn and not part of the window.</summary>
    public static FontFeatureCollection Of(string text)
    {
        var features = text.Any(IsLow) ? ofWords : ofFigures;
        foreach (var hyphen in HyphensOfWords().EnumerateMatches(text))
            features =
            [
                .. features,
                new()
                {
                    Tag = EqualWidths,
                    Value = 0,
                    Start = hyphen.Index,
                    End = hyphen.Index + hyphen.Length,
                },
            ];
        return features;
    }

    private static void Choose(StyledElement element, AvaloniaPropertyChangedEventArgs change)
    {
        string text = change.GetNewValue<string?>() ?? "";
        element.SetValue(TextElement.FontFeaturesProperty, Of(text));
        if (element is not TextBlock)
            return;
        // Thai words have an invisible mark between them, where a line may end. The main typeface has that mark, too, and would write it
        // apart from the words. The toolkit then no longer finds it, and ends lines within words.
        if (text.Contains(EndOfWord) && GameFonts.FamilyFor(text) is { } family)
            element.SetValue(TextElement.FontFamilyProperty, family);
        else if (change.GetOldValue<string?>()?.Contains(EndOfWord) == true)
            element.ClearValue(TextElement.FontFamilyProperty);
    }

    private static bool IsLow(char letter) => char.IsLower(letter) || letter is >= '\u0600' and <= '\u0E7F';

    // Also those between figures, as in 4-4-2, and behind a full stop, as in "K.-o.". A minus sign has neither letter nor figure before it
    // and no letter behind it.
    [GeneratedRegex(@"(?<=\w)-|-+(?=\p{L})")]
    private static partial Regex HyphensOfWords();
}
