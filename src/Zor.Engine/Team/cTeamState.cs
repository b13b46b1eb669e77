using System.Runtime.InteropServices;

namespace ME;

/// <summary>What a saved state of the match holds of a team: all that the next state goes on from.</summary>
public sealed class cTeamState
{
    public readonly List<cPlayerState> players = [];
    public int playerCount;

    /// <summary>The men who were on the pitch.</summary>
    public ReadOnlySpan<cPlayerState> Men => CollectionsMarshal.AsSpan(players)[..playerCount];

    /// <summary>The number of the goalkeeper, -1 when there is none.</summary>
    public int Keeper
    {
        get
        {
            foreach (var man in Men)
                if (man.teamPos == 1)
                    return man.playerNum;
            return -1;
        }
    }

    public int goalDirection;
    public int formationID;
    public float lastFreshnessUpdate;
    public float prevFromX;
    public float prevToX;
    public float fromX;
    public float toX;
    public float backline;
    public float frontline;
    public FormationFactors factors;
    public FormationCounts counts;
    public float lastOffsideLine;
    public float patience;
    public float structure;
    public float energy;
    public float playedSafeCount;
    public float ballWonTime;
    public float holdUpCount;
    public int slideDribbleCount;
    public int shotsFaced;
    public int keeperCharging;
    public bool hasRunMaker;
    public cPlayer? runMaker;
    public float runEndTime;
    public cPlayer? previousPlayer;
    public cPlayer? teammateBefore;

    /// <summary>The saved state of a man, by his number; null when he was not on the pitch.</summary>
    public cPlayerState? Find(int playerNum)
    {
        for (int i = 0; i < playerCount; i++)
        {
            if (players[i].playerNum == playerNum)
                return players[i];
        }
        return null;
    }
}
