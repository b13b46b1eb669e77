namespace Zor.World;

/// <summary>A manager's results in one season.</summary>
public partial class SeasonHistory
{
    public SeasonHistory() { }

    public SeasonHistory(string seasonID) => SeasonID = seasonID;

    public string SeasonID { get; set; } = "";

    public byte Wins { get; set; }

    public byte Loses { get; set; }

    public byte Draws { get; set; }

    public byte GamesPlayed { get; set; }

    public double GamePoints { get; set; }

    public byte mediaQuestionsReceived { get; set; }

    public byte mediaQuestionsAnswered { get; set; }

    public float WinPercentage { get; set; }

    public float DrawPercentage { get; set; }

    public float LosePercentage { get; set; }

    public int TrophiesWon { get; set; }

    /// <summary>Computes the percentages of wins, draws and defeats after a match.</summary>
    public void SetShares()
    {
        WinPercentage = Share(Wins);
        DrawPercentage = Share(Draws);
        LosePercentage = Share(Loses);
    }

    private float Share(byte matches) => (float)matches / GamesPlayed * 100;
}
