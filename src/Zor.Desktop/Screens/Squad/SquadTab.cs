namespace Zor.Desktop;

/// <summary>The parts of a club's squad.</summary>
public enum SquadTab
{
    FirstTeam = 0,
    ReserveTeam = 1,
    LoanedOut = 2,
}
