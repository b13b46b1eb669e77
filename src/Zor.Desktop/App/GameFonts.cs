using Avalonia;
using Avalonia.Media;
using Avalonia.Platform;

namespace Zor.Desktop;

/// <summary>The typefaces of the window: the packed ones, or the toolkit's Inter where the build could not fetch them.</summary>
public static class GameFonts
{
    private const string Folder = "avares://Zor.Desktop/Fonts/";

    private static readonly (string Folder, string Ending, UnicodeRange Letters)[] Scripts =
    [
        ("Arabic", "Arabic", UnicodeRange.Parse("U+0600-06FF,U+0750-077F,U+08A0-08FF,U+FB50-FDFF,U+FE70-FEFF")),
        ("Thai", "Thai", UnicodeRange.Parse("U+0E00-0E7F")),
        ("Korean", "KR", UnicodeRange.Parse("U+1100-11FF,U+3130-318F,U+A960-A97F,U+AC00-D7FF")),
        ("Japanese", "JP", UnicodeRange.Parse("U+2E80-2FDF,U+3000-312F,U+31F0-31FF,U+3200-9FFF,U+F900-FAFF,U+FF00-FFEF")),
    ];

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
                    .. Scripts.Select(script => new FontFallback
                    {
                        FontFamily = new FontFamily($"{Folder}{script.Folder}#Noto Sans {script.Ending}"),
                        UnicodeRange = script.Letters,
                    }),
                ],
            }
        );
    }

    /// <summary>The packed typeface that has a letter which Inter lacks, or null.</summary>
    public static Uri? FileFor(int letter) =>
        Scripts
            .Where(script => script.Letters.IsInRange(letter))
            .Select(script => new Uri($"{Folder}{script.Folder}/NotoSans{script.Ending}_700Bold.ttf"))
            .FirstOrDefault(file => new StandardAssetLoader(typeof(GameFonts).Assembly).Exists(file));
}
