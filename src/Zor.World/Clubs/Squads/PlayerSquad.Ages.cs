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

    // These numbers are kept, because a club needs them for every player whom it considers.
    public int Under23Count => (young ??= new(this, () => UnderAgeCount(PrimeFrom))).Value;
    public int Over30Count => (old ??= new(this, () => CountWhere(player => player.Age > PrimeTo))).Value;

    /// <summary>This number is kept, because hundreds of clubs need it every day when good players look for a club.</summary>
    public int ForeignersCount =>
        (foreigners ??= new(this, () => CountWhere(player => player.CountryDataID != Club.AssociationID), isTimeless: true)).Value;

    /// <summary>
    /// The club's own young players, including those out on loan. The number is kept, because many clubs need it for every newcomer.
    /// </summary>
    public int Under21ActualCount =>
        (ownYouth ??= new(this, () => AllPlayersData.Count(player => !player.IsLoanedToClub(ClubId) && player.Age < Grown))).Value;

    public int AverageSquadAge => AverageAge(playerData);

    public int UnderAgeCount(int age) => CountWhere(player => player.Age < age);

    private static int AverageAge(List<PlayerData> some) => some.Count == 0 ? 0 : some.Sum(player => player.Age) / some.Count;
}
