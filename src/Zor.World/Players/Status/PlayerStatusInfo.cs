namespace Zor.World;

/// <summary>Data that is kept only about players of the user's club.</summary>
public partial class PlayerStatusInfo
{
    private const int UnfitOnFirstDay = 10;

    public byte shirtNum { get; set; }

    /// <summary>0 to 100.</summary>
    public byte Fitness { get; set; } = 100;

    /// <summary>1 to 10.</summary>
    public byte Morale { get; set; } = 4;

    /// <summary>A temporary addition to his morale, which shrinks every day.</summary>
    public byte moraleBoost { get; set; }

    public DateTime moraleBoostDate { get; set; }
    public bool AbsentFromSquad { get; set; }
    public bool firstTeam { get; set; }

    /// <summary>Whether the user has been informed that he will retire.</summary>
    public bool RetirementWarned { get; set; }

    public DateTime lastBidDate { get; set; }
    public bool IsInstantPurchase { get; set; }
    public virtual PlayerTeamCohesion Cohesion { get; set; } = new();
    public PlayerConcernsManagedClub Concerns { get; set; } = new();

    /// <summary>The squad status agreed in his contract.</summary>
    public ePlayerSquadStatus ExpectedSquadStatus { get; set; }

    public DateTime LastEventDate { get; set; }

    /// <summary>Creates or renews a player's entry. Shirt number 0 gives him the highest number that is in use.</summary>
    public static void Init(OrderedDictionary<int, PlayerStatusInfo> playerStatus, PlayerData playerData, byte shirtnum, bool isTransfer)
    {
        if (shirtnum == 0)
            shirtnum = Math.Max((byte)1, playerStatus.Values.Select(status => status.shirtNum).DefaultIfEmpty().Max());
        if (!playerStatus.TryGetValue(playerData.Id, out var entry))
            playerStatus[playerData.Id] = entry = new PlayerStatusInfo();
        entry.InitPlayer(playerData, shirtnum, isTransfer);
    }

    public void InitPlayer(PlayerData playerData, byte ShirtNum, bool isTransfer)
    {
        var game = Game.GetInstance();
        shirtNum = ShirtNum;
        Fitness = (byte)(playerData.CalcFitness() - (game.CurrentDate == game.StartDate ? UnfitOnFirstDay : 0));
        Morale = (byte)playerData.CalcMorale();
        if (isTransfer)
            Cohesion.SetTransferCohesion(playerData);
        else
            Cohesion.SetStartingCohesion(playerData);
    }
}
