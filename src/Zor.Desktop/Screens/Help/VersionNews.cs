using static Zor.Core.Translation;

namespace Zor.Desktop;

/// <summary>What a version of the game has brought.</summary>
/// <param name="Points">An icon and a sentence for each change.</param>
public sealed record VersionNews(string Version, TextKey Title, params (string Icon, TextKey Text)[] Points)
{
    /// <summary>The latest version first.</summary>
    // csharpier-ignore
    public static readonly IReadOnlyList<VersionNews> All =
    [
        new(
            "1.1",
            "news-1-1",
            ("FlagOutline", "news-1-1-nations"),
            ("ShieldPlusOutline", "news-1-1-club"),
            ("CardAccountDetailsOutline", "news-1-1-manager"),
            ("Earth", "news-1-1-names"),
            ("ShoppingOutline", "news-1-1-shop"),
            ("AccountStarOutline", "news-1-1-talents"),
            ("CashMultiple", "news-1-1-money"),
            ("SchoolOutline", "news-1-1-help")
        ),
        new("1.0", "news-1-0", ("TrophyOutline", "news-1-0-career"), ("Strategy", "news-1-0-match")),
    ];
}
