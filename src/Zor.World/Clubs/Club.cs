namespace Zor.World;

/// <summary>A football club during a career.</summary>
public partial class Club : ClubStaticData
{
    public const int MinimumTakeOverPrice = 30;
    public const short LeaguePerformanceWorseThanExpected = -1;
    public const byte LeaguePerformanceAsExpected = 0;
    public const byte LeaguePerformanceBetterThanExpected = 1;
    public const byte MinNumGoalkeepers = 2;
    public const byte MinNumDefenders = 5;
    public const byte MinNumMidfielders = 5;
    public const byte MinNumForwards = 4;

    public short LeagueID { get; set; }

    public RGYBCode RGYBCode { get; set; }

    /// <summary>0 for the user, -1 while the post is vacant.</summary>
    public int ManagerID { get; set; }

    public int TransferBudget { get; set; }

    public ClubArchetype Archetype { get; set; } = ClubArchetype.Generic;

    /// <summary>1 to 20; 20 are the giants.</summary>
    public byte Reputation { get; set; }

    public int CurrentFanbase { get; set; }

    public bool RichOwners { get; set; }

    public byte TeamFormation { get; set; }

    public byte TacklingStyle { get; set; }

    public byte Mentality { get; set; }

    public byte PassingStyleID { get; set; }

    public byte AttackingStyle { get; set; }

    public byte TempoID { get; set; }

    public byte PressingID { get; set; }

    public short Captain { get; set; }

    public short ViceCaptain { get; set; }

    public byte CoEfficient { get; set; }

    public byte winTally { get; set; }

    public byte unbeatenTally { get; set; }

    public byte cleanSheetsTally { get; set; }

    public PlayerSquad squad { get; } = new(GameMode.Club);

    /// <summary>Shirt numbers that no player wears.</summary>
    public List<byte> AvailableSquadNo { get; set; } = [];

    public List<short> Rivals { get; set; } = [];

    public List<short> BitterRivals { get; set; } = [];

    /// <summary>The three best players as the shipped data name them.</summary>
    public List<short> TopPlayers { get; set; } = [];

    public LeagueConference Conference { get; set; }

    public DateTime LastTransferOutDate { get; set; }

    public DateTime LastTransferInDate { get; set; }

    public DateTime LastLoanOutDate { get; set; }

    public DateTime LastLoanInDate { get; set; }

    /// <summary>Players on the club's own transfer list.</summary>
    public List<int> transferlist { get; set; } = [];

    /// <summary>The players of this club who dream of a bigger one.</summary>
    public PlayerIdList PlayersWantingBigClubTransfer { get; set; } = new();

    /// <summary>
    /// The places in its squad that the club wants to fill. They are only worked out when they are read, since thousands of deals change
    /// them and only saves need them.
    /// </summary>
    public ClubTransferDecisions TransferDecisions
    {
        get
        {
            if (areDecisionsDue)
            {
                areDecisionsDue = false;
                field.BuildList(this);
            }
            return field;
        }
    } = new();

    public TransferProfile profile { get; } = new();

    public TransferTransactionsManager transferTransactionsManager => field ??= new();

    public SquadActivityController squadActivityController { get; } = new();

    /// <summary>The club's place in the list of transfer tiers, richest first.</summary>
    public short BaseTier { get; set; }
}
