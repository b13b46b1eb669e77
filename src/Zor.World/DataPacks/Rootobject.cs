namespace Zor.World;

/// <summary>A data pack: names and picture addresses for records that the world already holds.</summary>
public sealed class Rootobject
{
    public Playerdata[]? PlayerData { get; set; }

    public Clubdata[]? ClubData { get; set; }

    public KitImporterKit[]? KitData { get; set; }

    public Leaguedata[]? LeagueData { get; set; }

    public Cupdata[]? CupData { get; set; }

    public Stadiumdata[]? StadiumData { get; set; }

    public Managerdata[]? ManagerData { get; set; }

    public InternationalData[]? InternationalData { get; set; }

    public InternationalCupData[]? InternationalCupData { get; set; }
}
