using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>
/// Shows the user a draw ball by ball. Its result is known beforehand, because the competition has already made the draw.
/// </summary>
public abstract class DrawBoard
{
    private protected const double HeroBadge = 320,
        SmallHeroBadge = 170;

    /// <summary>The heading, which names the competition.</summary>
    public abstract string Title { get; }

    /// <summary>Shown in the middle until the first ball is drawn.</summary>
    public abstract PictureRecipe Trophy { get; }

    public abstract int Balls { get; }

    /// <summary>The ball that brings the user's club; -1 when it is not in the draw.</summary>
    public abstract int OwnBall { get; }

    public abstract TextKey NextKey { get; }

    /// <summary>The page that opens after the draw.</summary>
    public abstract (int Screen, object? Subject) After { get; }

    /// <summary>The board that suits a draw; null when the subject is not a draw.</summary>
    public static DrawBoard? Of(object? subject) =>
        subject switch
        {
            Competition { Groups.Count: > 0 } competition => new GroupDraw(competition),
            Cup cup when TieDraw.MatchesOf(cup) is { Count: > 0 } matches => new TieDraw(cup, matches),
            _ => null,
        };

    /// <summary>What the large picture shows when a ball has been drawn.</summary>
    public abstract Control Picture(int ball, bool compact);

    /// <summary>Everything that has been drawn so far.</summary>
    public abstract Control List(int balls, bool compact);
}
