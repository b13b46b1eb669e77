using static Zor.Core.Translation;

namespace Zor.Desktop;

/// <summary>What a version of the game has brought.</summary>
/// <param name="Points">A sign and a sentence for each thing.</param>
public sealed record VersionNews(string Version, string Title, params (string Icon, string Text)[] Points)
{
    /// <summary>The latest version first.</summary>
    // csharpier-ignore
    public static readonly IReadOnlyList<VersionNews> All =
    [
        new(
            "1.1",
            Key("news-1-1"),
            ("FlagOutline", Key("news-1-1-nations")),
            ("ShieldPlusOutline", Key("news-1-1-club")),
            ("CardAccountDetailsOutline", Key("news-1-1-manager")),
            ("Earth", Key("news-1-1-names")),
            ("ShoppingOutline", Key("news-1-1-shop")),
            ("SchoolOutline", Key("news-1-1-help"))
        ),
        new("1.0", Key("news-1-0"), ("TrophyOutline", Key("news-1-0-career")), ("Strategy", Key("news-1-0-match"))),
    ];
}
