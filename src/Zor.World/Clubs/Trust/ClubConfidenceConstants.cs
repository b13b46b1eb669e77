namespace Zor.World;

/// <summary>By how much the trust in a manager moves.</summary>
public static class ClubConfidenceConstants
{
    public const int OppHighRatedWin = 4;
    public const int OppHighRatedDraw = 2;
    public const int OppHighRatedLoss = 0;
    public const int OppHighMidRatedWin = 3;
    public const int OppHighMidRatedDraw = 1;
    public const int OppHighMidRatedLoss = -1;
    public const int OppSameRatedWin = 2;
    public const int OppSameRatedDraw = 0;
    public const int OppSameRatedLoss = -2;
    public const int OppLowMidRatedWin = 1;
    public const int OppLowMidRatedDraw = -1;
    public const int OppLowMidRatedLoss = -3;

    // Nearly all opponents of a great club are that much weaker. If the board gave less for these matches, nobody could lead it for long.
    public const int OppLowRatedWin = 2;
    public const int OppLowRatedDraw = -1;
    public const int OppLowRatedLoss = -3;

    public const int ObjectiveShortCompleteAmount = 5;
    public const int ObjectiveLongCompleteAmount = 10;
    public const int ObjectiveShortFailAmount = -5;
    public const int ObjectiveLongFailAmount = -10;
    public const int ContWin = 20;
    public const int DomesticCup = 10;
    public const int LeagueWin = 10;
}
