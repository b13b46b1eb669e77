using Avalonia;
using Avalonia.Media;
using Avalonia.Platform;

namespace Zor.Desktop;

/// <summary>The typefaces of the window: the packed ones, or the toolkit's Inter where the build could not fetch them.</summary>
public static class GameFonts
{
    private const string Folder = "avares://Zor.Desktop/Fonts/";

    public static AppBuilder WithGameFonts(this AppBuilder builder)
    {
        if (!new StandardAssetLoader(typeof(GameFonts).Assembly).Exists(new Uri(Folder + "Inter/Inter_400Regular.ttf")))
            return builder.WithInterFont().With(new FontManagerOptions { DefaultFamilyName = "fonts:Inter#Inter" });
        // The toolkit's Inter must stay out: its theme would prefer it, and it has no face for the heavy titles.
        return builder.With(
            new FontManagerOptions
            {
                DefaultFamilyName = Folder + "Inter#Inter",
                // Each names its letters, or the large Japanese file would be opened to look for a Korean one.
                FontFallbacks =
                [
                    Fallback("Arabic", "Arabic", "U+0600-06FF,U+0750-077F,U+08A0-08FF,U+FB50-FDFF,U+FE70-FEFF"),
                    Fallback("Thai", "Thai", "U+0E00-0E7F"),
                    Fallback("Korean", "KR", "U+1100-11FF,U+3130-318F,U+A960-A97F,U+AC00-D7FF"),
                    Fallback("Japanese", "JP", "U+2E80-2FDF,U+3000-312F,U+31F0-31FF,U+3200-9FFF,U+F900-FAFF,U+FF00-FFEF"),
                ],
            }
        );
    }

    private static FontFallback Fallback(string script, string ending, string letters) =>
        new() { FontFamily = new FontFamily($"{Folder}{script}#Noto Sans {ending}"), UnicodeRange = UnicodeRange.Parse(letters) };
}
