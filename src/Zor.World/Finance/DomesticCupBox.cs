namespace Zor.World;

/// <summary>The cups of the country in a finance report.</summary>
public sealed class DomesticCupBox
{
    public DomesticCupBox(Club club, Season season)
    {
        if (season.Cups.Find(cup => cup.AssocID == club.AssociationID && cup.InCup.Contains(club.ID)) is { } cup)
            CupsInfo.Add(new CupInfo(cup));
    }

    /// <summary>The first cup in which the club still stands, if there is one.</summary>
    public List<CupInfo> CupsInfo { get; } = [];

    /// <summary>What the club has earned in each cup; the club's own list.</summary>
    public OrderedDictionary<int, int> PrizeMoney { get; } = Game.GetInstance().CurrentManagedClub.DomesticCupPrizeMoney;
}
