using SQLite;

namespace Zor.World;

/// <summary>One side of a played match. All its players stand in one row: a row for each would make saves ten times as long.</summary>
public sealed class FixtureClubRec
{
    private readonly FixturePlayer[] players = new FixtureClub().playerFixtureData;

    [PrimaryKey]
    [AutoIncrement]
    public int Id { get; set; }

    [Indexed]
    public int fixtureId { get; set; }

    public int competitionId { get; set; }

    public short ClubId { get; set; }

    public short managerId { get; set; }

    public byte possession { get; set; }

    public byte shotsongoal { get; set; }

    public byte shotsontarget { get; set; }

    public byte corners { get; set; }

    public byte formationId { get; set; }

    public int pId00
    {
        get => players[0].Id;
        set => players[0].Id = value;
    }

    public short tS00
    {
        get => players[0].timeStarted;
        set => players[0].timeStarted = value;
    }

    public short tF00
    {
        get => players[0].timeFinished;
        set => players[0].timeFinished = value;
    }

    public byte pf00
    {
        get => players[0].performance;
        set => players[0].performance = value;
    }

    public int pId01
    {
        get => players[1].Id;
        set => players[1].Id = value;
    }

    public short tS01
    {
        get => players[1].timeStarted;
        set => players[1].timeStarted = value;
    }

    public short tF01
    {
        get => players[1].timeFinished;
        set => players[1].timeFinished = value;
    }

    public byte pf01
    {
        get => players[1].performance;
        set => players[1].performance = value;
    }

    public int pId02
    {
        get => players[2].Id;
        set => players[2].Id = value;
    }

    public short tS02
    {
        get => players[2].timeStarted;
        set => players[2].timeStarted = value;
    }

    public short tF02
    {
        get => players[2].timeFinished;
        set => players[2].timeFinished = value;
    }

    public byte pf02
    {
        get => players[2].performance;
        set => players[2].performance = value;
    }

    public int pId03
    {
        get => players[3].Id;
        set => players[3].Id = value;
    }

    public short tS03
    {
        get => players[3].timeStarted;
        set => players[3].timeStarted = value;
    }

    public short tF03
    {
        get => players[3].timeFinished;
        set => players[3].timeFinished = value;
    }

    public byte pf03
    {
        get => players[3].performance;
        set => players[3].performance = value;
    }

    public int pId04
    {
        get => players[4].Id;
        set => players[4].Id = value;
    }

    public short tS04
    {
        get => players[4].timeStarted;
        set => players[4].timeStarted = value;
    }

    public short tF04
    {
        get => players[4].timeFinished;
        set => players[4].timeFinished = value;
    }

    public byte pf04
    {
        get => players[4].performance;
        set => players[4].performance = value;
    }

    public int pId05
    {
        get => players[5].Id;
        set => players[5].Id = value;
    }

    public short tS05
    {
        get => players[5].timeStarted;
        set => players[5].timeStarted = value;
    }

    public short tF05
    {
        get => players[5].timeFinished;
        set => players[5].timeFinished = value;
    }

    public byte pf05
    {
        get => players[5].performance;
        set => players[5].performance = value;
    }

    public int pId06
    {
        get => players[6].Id;
        set => players[6].Id = value;
    }

    public short tS06
    {
        get => players[6].timeStarted;
        set => players[6].timeStarted = value;
    }

    public short tF06
    {
        get => players[6].timeFinished;
        set => players[6].timeFinished = value;
    }

    public byte pf06
    {
        get => players[6].performance;
        set => players[6].performance = value;
    }

    public int pId07
    {
        get => players[7].Id;
        set => players[7].Id = value;
    }

    public short tS07
    {
        get => players[7].timeStarted;
        set => players[7].timeStarted = value;
    }

    public short tF07
    {
        get => players[7].timeFinished;
        set => players[7].timeFinished = value;
    }

    public byte pf07
    {
        get => players[7].performance;
        set => players[7].performance = value;
    }

    public int pId08
    {
        get => players[8].Id;
        set => players[8].Id = value;
    }

    public short tS08
    {
        get => players[8].timeStarted;
        set => players[8].timeStarted = value;
    }

    public short tF08
    {
        get => players[8].timeFinished;
        set => players[8].timeFinished = value;
    }

    public byte pf08
    {
        get => players[8].performance;
        set => players[8].performance = value;
    }

    public int pId09
    {
        get => players[9].Id;
        set => players[9].Id = value;
    }

    public short tS09
    {
        get => players[9].timeStarted;
        set => players[9].timeStarted = value;
    }

    public short tF09
    {
        get => players[9].timeFinished;
        set => players[9].timeFinished = value;
    }

    public byte pf09
    {
        get => players[9].performance;
        set => players[9].performance = value;
    }

    public int pId10
    {
        get => players[10].Id;
        set => players[10].Id = value;
    }

    public short tS10
    {
        get => players[10].timeStarted;
        set => players[10].timeStarted = value;
    }

    public short tF10
    {
        get => players[10].timeFinished;
        set => players[10].timeFinished = value;
    }

    public byte pf10
    {
        get => players[10].performance;
        set => players[10].performance = value;
    }

    public int pId11
    {
        get => players[11].Id;
        set => players[11].Id = value;
    }

    public short tS11
    {
        get => players[11].timeStarted;
        set => players[11].timeStarted = value;
    }

    public short tF11
    {
        get => players[11].timeFinished;
        set => players[11].timeFinished = value;
    }

    public byte pf11
    {
        get => players[11].performance;
        set => players[11].performance = value;
    }

    public int pId12
    {
        get => players[12].Id;
        set => players[12].Id = value;
    }

    public short tS12
    {
        get => players[12].timeStarted;
        set => players[12].timeStarted = value;
    }

    public short tF12
    {
        get => players[12].timeFinished;
        set => players[12].timeFinished = value;
    }

    public byte pf12
    {
        get => players[12].performance;
        set => players[12].performance = value;
    }

    public int pId13
    {
        get => players[13].Id;
        set => players[13].Id = value;
    }

    public short tS13
    {
        get => players[13].timeStarted;
        set => players[13].timeStarted = value;
    }

    public short tF13
    {
        get => players[13].timeFinished;
        set => players[13].timeFinished = value;
    }

    public byte pf13
    {
        get => players[13].performance;
        set => players[13].performance = value;
    }

    public int pId14
    {
        get => players[14].Id;
        set => players[14].Id = value;
    }

    public short tS14
    {
        get => players[14].timeStarted;
        set => players[14].timeStarted = value;
    }

    public short tF14
    {
        get => players[14].timeFinished;
        set => players[14].timeFinished = value;
    }

    public byte pf14
    {
        get => players[14].performance;
        set => players[14].performance = value;
    }

    public int pId15
    {
        get => players[15].Id;
        set => players[15].Id = value;
    }

    public short tS15
    {
        get => players[15].timeStarted;
        set => players[15].timeStarted = value;
    }

    public short tF15
    {
        get => players[15].timeFinished;
        set => players[15].timeFinished = value;
    }

    public byte pf15
    {
        get => players[15].performance;
        set => players[15].performance = value;
    }

    public int pId16
    {
        get => players[16].Id;
        set => players[16].Id = value;
    }

    public short tS16
    {
        get => players[16].timeStarted;
        set => players[16].timeStarted = value;
    }

    public short tF16
    {
        get => players[16].timeFinished;
        set => players[16].timeFinished = value;
    }

    public byte pf16
    {
        get => players[16].performance;
        set => players[16].performance = value;
    }

    public int pId17
    {
        get => players[17].Id;
        set => players[17].Id = value;
    }

    public short tS17
    {
        get => players[17].timeStarted;
        set => players[17].timeStarted = value;
    }

    public short tF17
    {
        get => players[17].timeFinished;
        set => players[17].timeFinished = value;
    }

    public byte pf17
    {
        get => players[17].performance;
        set => players[17].performance = value;
    }

    public void CopyTo(FixtureClub side)
    {
        side.clubId = ClubId;
        side.managerId = managerId;
        side.formationId = formationId;
        side.UpdateStats(possession, shotsongoal, shotsontarget, corners);
        for (int i = 0; i < players.Length; i++)
            side.playerFixtureData[i].CopyFrom(players[i]);
    }
}
