using Avalonia;
using Avalonia.Media;
using Avalonia.Platform;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The typefaces of the window: those packed with the game, or the toolkit's own where the build could not fetch them.</summary>
public static class GameFonts
{
    private const string Folder = "avares://Zor.Desktop/Fonts/";

    private static readonly bool arePacked = new StandardAssetLoader(typeof(GameFonts).Assembly).Exists(
        new Uri(Folder + "Inter/Inter_400Regular.ttf")
    );

    private static readonly Script[] Scripts =
    [
        new("Arabic", "Arabic", "U+0600-06FF,U+0750-077F,U+08A0-08FF,U+FB50-FDFF,U+FE70-FEFF"),
        new("Thai", "Thai", "U+0E00-0E7F,U+200B"),
        new("Korean", "KR", "U+1100-11FF,U+3130-318F,U+A960-A97F,U+AC00-D7FF"),
        new("Japanese", "JP", "U+2E80-2FDF,U+3000-312F,U+31F0-31FF,U+3200-9FFF,U+F900-FAFF,U+FF00-FFEF"),
    ];

    public static AppBuilder WithGameFonts(this AppBuilder builder)
    {
        if (!arePacked)
            return builder.WithInterFont().With(new FontManagerOptions { DefaultFamilyName = "fonts:Inter#Inter" });
        // The toolkit's own typeface must stay out: its theme would prefer it, and it has no heavy letters for the titles.
        return builder.With(
            new FontManagerOptions
            {
                DefaultFamilyName = Folder + "Inter#Inter",
                // Each typeface states its letters. Otherwise the large Japanese file would be opened just to look for a Korean letter.
                FontFallbacks =
                [
                    .. Scripts.Select(script => new FontFallback { FontFamily = script.Family, UnicodeRange = script.Letters }),
                ],
            }
        );
    }

    /// <summary>Whether this computer can show the letters of a language instead of empty boxes.</summary>
    /// <param name="language">The code of the language, such as "ja_JP".</param>
    public static bool CanWrite(string language)
    {
        char letter = language switch
        {
            "ar_EG" => 'ع',
            "th_TH" => 'ก',
            "ko_KR" => '한',
            "ja_JP" => 'あ',
            _ => 'A',
        };
        try
        {
            return arePacked || letter == 'A' || SKFontManager.Default.MatchCharacter(letter) != null;
        }
        // Without the drawing library no window opens either, and that has a message of its own.
        catch (Exception fault) when (fault is DllNotFoundException or TypeInitializationException)
        {
            return true;
        }
    }

    /// <summary>The family that writes the foreign letters of a text, or null where the default one writes it all.</summary>
    /// <remarks>
    /// Left alone, the toolkit continues in the weight of the words before, so that bold words in a sentence look like the rest.
    /// </remarks>
    public static FontFamily? FamilyFor(string text) =>
        arePacked ? Array.Find(Scripts, script => text.Any(letter => script.Letters.IsInRange(letter)))?.Family : null;

    /// <summary>The packed typeface that has a letter which the main one lacks, or null.</summary>
    public static Uri? FileFor(int letter) =>
        Scripts
            .Where(script => script.Letters.IsInRange(letter))
            .Select(script => script.BoldFile)
            .FirstOrDefault(file => new StandardAssetLoader(typeof(GameFonts).Assembly).Exists(file));

    private sealed class Script(string name, string ending, string letters)
    {
        public UnicodeRange Letters { get; } = UnicodeRange.Parse(letters);

        public FontFamily Family { get; } = new($"{Folder}{name}#Noto Sans {ending}");

        public Uri BoldFile { get; } = new($"{Folder}{name}/NotoSans{ending}_700Bold.ttf");
    }
}
