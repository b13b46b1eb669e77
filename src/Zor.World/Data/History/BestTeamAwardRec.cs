using SQLite;

namespace Zor.World;

/// <summary>The best eleven of a competition.</summary>
public sealed class BestTeamAwardRec
{
    private const int Size = 11;

    /// <summary>The players, from the keeper to the forwards.</summary>
    [Ignore]
    public PlayerForBestTeam[] Players { get; set; } = Enumerable.Range(0, Size).Select(_ => new PlayerForBestTeam()).ToArray();

    [PrimaryKey]
    [AutoIncrement]
    public int Id { get; set; }

    public string SeasonId { get; set; } = "";

    /// <summary>0 for the team of a whole season.</summary>
    public int MonthId { get; set; }

    public int CompetitionId { get; set; }

    /// <summary>A value of <see cref="World.CompetitionType"/>.</summary>
    public int CompetitionType { get; set; }

    public int PlayerId01
    {
        get => Players[0].playerId;
        set => Players[0].playerId = value;
    }

    public short ClubId01
    {
        get => Players[0].clubId;
        set => Players[0].clubId = value;
    }

    public float playerAvg01
    {
        get => Players[0].playerAvg;
        set => Players[0].playerAvg = value;
    }

    public int PlayerId02
    {
        get => Players[1].playerId;
        set => Players[1].playerId = value;
    }

    public short ClubId02
    {
        get => Players[1].clubId;
        set => Players[1].clubId = value;
    }

    public float playerAvg02
    {
        get => Players[1].playerAvg;
        set => Players[1].playerAvg = value;
    }

    public int PlayerId03
    {
        get => Players[2].playerId;
        set => Players[2].playerId = value;
    }

    public short ClubId03
    {
        get => Players[2].clubId;
        set => Players[2].clubId = value;
    }

    public float playerAvg03
    {
        get => Players[2].playerAvg;
        set => Players[2].playerAvg = value;
    }

    public int PlayerId04
    {
        get => Players[3].playerId;
        set => Players[3].playerId = value;
    }

    public short ClubId04
    {
        get => Players[3].clubId;
        set => Players[3].clubId = value;
    }

    public float playerAvg04
    {
        get => Players[3].playerAvg;
        set => Players[3].playerAvg = value;
    }

    public int PlayerId05
    {
        get => Players[4].playerId;
        set => Players[4].playerId = value;
    }

    public short ClubId05
    {
        get => Players[4].clubId;
        set => Players[4].clubId = value;
    }

    public float playerAvg05
    {
        get => Players[4].playerAvg;
        set => Players[4].playerAvg = value;
    }

    public int PlayerId06
    {
        get => Players[5].playerId;
        set => Players[5].playerId = value;
    }

    public short ClubId06
    {
        get => Players[5].clubId;
        set => Players[5].clubId = value;
    }

    public float playerAvg06
    {
        get => Players[5].playerAvg;
        set => Players[5].playerAvg = value;
    }

    public int PlayerId07
    {
        get => Players[6].playerId;
        set => Players[6].playerId = value;
    }

    public short ClubId07
    {
        get => Players[6].clubId;
        set => Players[6].clubId = value;
    }

    public float playerAvg07
    {
        get => Players[6].playerAvg;
        set => Players[6].playerAvg = value;
    }

    public int PlayerId08
    {
        get => Players[7].playerId;
        set => Players[7].playerId = value;
    }

    public short ClubId08
    {
        get => Players[7].clubId;
        set => Players[7].clubId = value;
    }

    public float playerAvg08
    {
        get => Players[7].playerAvg;
        set => Players[7].playerAvg = value;
    }

    public int PlayerId09
    {
        get => Players[8].playerId;
        set => Players[8].playerId = value;
    }

    public short ClubId09
    {
        get => Players[8].clubId;
        set => Players[8].clubId = value;
    }

    public float playerAvg09
    {
        get => Players[8].playerAvg;
        set => Players[8].playerAvg = value;
    }

    public int PlayerId10
    {
        get => Players[9].playerId;
        set => Players[9].playerId = value;
    }

    public short ClubId10
    {
        get => Players[9].clubId;
        set => Players[9].clubId = value;
    }

    public float playerAvg10
    {
        get => Players[9].playerAvg;
        set => Players[9].playerAvg = value;
    }

    public int PlayerId11
    {
        get => Players[10].playerId;
        set => Players[10].playerId = value;
    }

    public short ClubId11
    {
        get => Players[10].clubId;
        set => Players[10].clubId = value;
    }

    public float playerAvg11
    {
        get => Players[10].playerAvg;
        set => Players[10].playerAvg = value;
    }
}
