namespace ME;

/// <summary>One side's share of the match record; tables by player number leave entry 0 empty.</summary>
public sealed class cTeamStats
{
    private const int Numbers = cTactics.SQUAD_SIZE + 1;

    public byte score;

    /// <summary>The side's possession, from 0 to 2; 1 is an even share.</summary>
    public float poss = 1f;
    public float realPoss;

    // A whole match has more passes than a byte holds.
    public int pass;
    public int cpass;
    public byte shot;
    public byte shotot;
    public byte shotBlocked;
    public int touch;
    public readonly List<int> scorerIDs = [];
    public readonly List<cScorerInfo>?[] scorerInfo = new List<cScorerInfo>?[Numbers];
    public byte corner;
    public byte yc;
    public byte rc;
    public readonly List<int> ycIDs = [];
    public readonly List<float>?[] ycInfo = new List<float>?[Numbers];
    public readonly List<int> rcIDs = [];
    public readonly float[] rcInfo = new float[Numbers];
    public readonly List<int> injIDs = [];
    public readonly List<cInjInfo>?[] injInfo = new List<cInjInfo>?[Numbers];
    public readonly List<cSubStats> sub = [];
    public byte shootout;
    public readonly cPlayerStats[] playerStats = new cPlayerStats[Numbers];
    public int offsides;
    public int fouls;

    /// <summary>How well a man plays, from 0 to 10; nothing as long as he has not been on the pitch.</summary>
    public float? RatingOf(int playerNum) =>
        (playerNum <= cInstructions.SLOTS || sub.Exists(change => change.playerOn == playerNum))
        && playerStats[playerNum].performance is >= 0f and var rating
            ? rating
            : null;

    /// <summary>The injury of a hurt man that costs him most days. He may have had a knock before it.</summary>
    public cInjInfo WorstInjuryOf(int playerNum) => injInfo[playerNum]!.MaxBy(injury => injury.injLen);

    public cTeamStats()
    {
        for (int i = 0; i < Numbers; i++)
            playerStats[i] = new cPlayerStats();
    }
}
