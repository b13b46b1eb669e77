namespace Zor.Desktop;

/// <summary>The place of a club in its league.</summary>
/// <param name="Place">0 where nobody has a place before the first match.</param>
/// <param name="Climbed">Places won since the last match day, below 0 for places lost.</param>
public sealed record StandingView(
    int Place,
    ClubLook Club,
    int Won,
    int Drawn,
    int Lost,
    int For,
    int Against,
    int Points,
    string Form = "",
    int Climbed = 0,
    TableZone Zone = TableZone.None
)
{
    public int Played => Won + Drawn + Lost;

    public int Difference => For - Against;
}
