namespace Zor.Desktop;

/// <summary>The row of a club in a league table.</summary>
/// <param name="Place">The place; 0 before the first match, when there are none.</param>
/// <param name="Climbed">How many places the club has climbed since the last match day; below 0 if it has fallen.</param>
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
