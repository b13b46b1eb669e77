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
        var files = new StandardAssetLoader(typeof(GameFonts).Assembly);
        bool packed = files.Exists(new Uri(Folder + "Inter/Inter_400Regular.ttf"));
        return builder.WithInterFont().With(new FontManagerOptions
        {
            DefaultFamilyName = packed ? Folder + "Inter#Inter" : "fonts:Inter#Inter",
            FontFallbacks = packed ? [Fallback("Arabic", "Arabic"), Fallback("Thai", "Thai"), Fallback("Japanese", "JP"), Fallback("Korean", "KR")] : [],
        });
    }

    private static FontFallback Fallback(string script, string ending) => new() { FontFamily = new FontFamily($"{Folder}{script}#Noto Sans {ending}") };
}
