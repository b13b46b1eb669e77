namespace Zor.World;

public partial class PlayerSquad
{
    private const int Grown = 21;
    private const int PrimeFrom = 23;
    private const int PrimeTo = 30;

    private SquadFigure<int>? ownYouth;
    private SquadFigure<int>? young;
    private SquadFigure<int>? old;
    private SquadFigure<int>? foreigners;

    // A club asks for them anew with each player whom it looks at.
    public int Under23Count => (young ??= new(this, () => UnderAgeCount(PrimeFrom))).Value;
    public int Over30Count => (old ??= new(this, () => CountWhere(player => player.Age > PrimeTo))).Value;

    /// <summary>Each star of the year asks hundreds of clubs for it, day after day.</summary>
    public int ForeignersCount =>
        (foreigners ??= new(this, () => CountWhere(player => player.CountryDataID != Club.AssociationID), isTimeless: true)).Value;

    /// <summary>The club's own young players, wherever they play. Every newcomer asks many clubs for it.</summary>
    public int Under21ActualCount =>
        (ownYouth ??= new(this, () => AllPlayersData.Count(player => !player.IsLoanedToClub(ClubId) && player.Age < Grown))).Value;

    public int AverageSquadAge => AverageAge(playerData);

    public int UnderAgeCount(int age) => CountWhere(player => player.Age < age);

    private static int AverageAge(List<PlayerData> some) => some.Count == 0 ? 0 : some.Sum(player => player.Age) / some.Count;
}
