using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A draw that the competitions have made already, and that the user sees ball by ball.</summary>
public abstract class DrawBoard
{
    private protected const double HeroBadge = 320,
        SmallHeroBadge = 170;

    /// <summary>What is drawn.</summary>
    public abstract string Title { get; }

    /// <summary>Stands in the middle until the first ball is out.</summary>
    public abstract PictureRecipe Trophy { get; }

    public abstract int Balls { get; }

    public abstract TextKey NextKey { get; }

    /// <summary>Where the user goes when he has seen enough.</summary>
    public abstract (int Screen, object? Subject) After { get; }

    /// <summary>A board for another draw; null for what is none.</summary>
    public static DrawBoard? Of(object? subject) =>
        subject switch
        {
            Competition { Groups.Count: > 0 } competition => new GroupDraw(competition),
            Cup cup when TieDraw.MatchesOf(cup) is { Count: > 0 } matches => new TieDraw(cup, matches),
            _ => null,
        };

    /// <summary>The picture of a ball.</summary>
    public abstract Control Picture(int ball, bool compact);

    /// <summary>Everything that has been drawn so far.</summary>
    public abstract Control List(int balls, bool compact);
}
