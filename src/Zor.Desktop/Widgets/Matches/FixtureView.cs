namespace Zor.Desktop;

/// <summary>What widgets show of a match, whether or not it has been played. The opponent or the date may still be unknown.</summary>
public sealed record FixtureView
{
    /// <summary>The home team; null until it is known.</summary>
    public ClubLook? Home { get; init; }

    public ClubLook? Away { get; init; }

    public DateTime? Date { get; init; }

    public string Competition { get; init; } = "";

    /// <summary>The result; null before the match.</summary>
    public MatchScore? Score { get; init; }

    /// <summary>The result of both legs together, including this match.</summary>
    public MatchScore? Aggregate { get; init; }

    public MatchScore? ShootOut { get; init; }

    /// <summary>The club in whose list the match stands; 0 if the list belongs to no club.</summary>
    public int Own { get; init; }

    public bool IsHome => Home != null && Home.Id == Own;

    public bool IsOwn => Own != 0 && (Home?.Id == Own || Away?.Id == Own);

    public ClubLook? Opponent => IsHome ? Away : Home;

    /// <summary>
    /// W, D or L, seen from the club in whose list the match stands. A match that was decided by a shoot-out counts as a draw, unless this
    /// is set.
    /// </summary>
    public char? Result
    {
        get =>
            field
            ?? (
                Score is not { } score
                    ? null
                    : Math.Sign(IsHome ? score.Home - score.Away : score.Away - score.Home) switch
                    {
                        > 0 => 'W',
                        0 => 'D',
                        _ => 'L',
                    }
            );
        init;
    }

    /// <summary>What decided the match besides its score, such as "4–5 on penalties".</summary>
    public string? Note
    {
        get =>
            field
            ?? (
                ShootOut is { } spot ? Translation.GetText("score-penalties", ("Score", spot.ToString()))
                : Aggregate is { } both ? Translation.GetText("score-aggregate", ("Score", both.ToString()))
                : null
            );
        init;
    }

    /// <summary>The name of the ground if nobody is at home there, as in most finals.</summary>
    public string? NeutralGround { get; init; }

    /// <summary>The place and the day, seen from the club in whose list the match stands.</summary>
    public string PlaceText =>
        NeutralGround == null
            ? Translation.GetText(IsHome ? "fixture-home" : "fixture-away", ("Date", DateText))
            : Written.List([NeutralGround, DateText]);

    public string DateText => Date is { } date ? MatchTexts.Day(date) : Translation.GetText("tba");
}
