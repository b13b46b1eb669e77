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
        return builder.With(new FontManagerOptions
        {
            DefaultFamilyName = Folder + "Inter#Inter",
            FontFallbacks = [Fallback("Arabic", "Arabic"), Fallback("Thai", "Thai"), Fallback("Japanese", "JP"), Fallback("Korean", "KR")],
        });
    }

    private static FontFallback Fallback(string script, string ending) => new() { FontFamily = new FontFamily($"{Folder}{script}#Noto Sans {ending}") };
}
