namespace Zor.Desktop;

/// <summary>A match as widgets show it: ahead, played, or with an opponent or a date still open.</summary>
public sealed record FixtureView
{
    /// <summary>None until it is known who plays.</summary>
    public ClubLook? Home { get; init; }

    public ClubLook? Away { get; init; }

    public DateTime? Date { get; init; }

    public string Competition { get; init; } = "";

    /// <summary>None while the match is ahead.</summary>
    public MatchScore? Score { get; init; }

    /// <summary>Over both legs, this one included.</summary>
    public MatchScore? Aggregate { get; init; }

    public MatchScore? ShootOut { get; init; }

    /// <summary>The club whose list this is in; 0 when it is nobody's.</summary>
    public int Own { get; init; }

    public bool IsHome => Home != null && Home.Id == Own;

    public bool IsOwn => Own != 0 && (Home?.Id == Own || Away?.Id == Own);

    public ClubLook? Opponent => IsHome ? Away : Home;

    /// <summary>W, D or L for the club whose list it is; a shoot-out counts as drawn unless told otherwise.</summary>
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

    /// <summary>What else decided the match, such as "4–5 on penalties".</summary>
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

    public string DateText => Date is { } date ? MatchTexts.Day(date) : Translation.GetText("tba");
}
