namespace Zor.World;

/// <summary>The usual squad of a transfer tier.</summary>
public sealed class SquadComposition
{
    private const int Grown = 21;

    public SquadComposition() { }

    public SquadComposition(SquadCompositionRec row, SquadU21CompositionRec under21)
    {
        SquadSize.Initialise(row.MinSquadSize, row.MaxSquadSize, row.AvgSquadSize);
        TeamAge.Initialise(row.MinTeamAge, row.MaxTeamAge, row.AvgTeamAge);
        TeamValue.Initialise(row.MinTeamValue, row.MaxTeamValue, row.AvgTeamValue);
        TeamRating.Initialise(row.MinTeamRating, row.MaxTeamRating, row.AvgTeamRating);
        TeamPotential.Initialise(row.MinTeamPotential, row.MaxTeamPotential, row.AvgTeamPotential);
        AverageLoanedOutNumber.Add(row.AverageLoanedOutNumber);
        AverageLoanedInNumber.Add(row.AverageLoanedInNumber);
        SquadU21Composition.Initialise(under21);
    }

    public int Id { get; set; }

    public MinMaxAvgValue SquadSize { get; } = new();

    public MinMaxAvgValue TeamAge { get; } = new();

    public MinMaxAvgValue TeamValue { get; } = new();

    public MinMaxAvgValue TeamRating { get; } = new();

    public MinMaxAvgValue TeamPotential { get; } = new();

    public AverageValue AverageLoanedOutNumber { get; } = new();

    public AverageValue AverageLoanedInNumber { get; } = new();

    public SquadU21Composition SquadU21Composition { get; } = new();

    public int OldestInTeam { get; set; }

    public int WeakestInTeam { get; set; } = int.MaxValue;

    /// <summary>
    /// Whether the squad would still be typical for its tier with this player: not too large, too young, too old, too expensive or too
    /// good.
    /// </summary>
    public bool IsPlayerSuitableForClub(PlayerData playerData, Club clubData)
    {
        if (clubData.squad.Count > SquadSize.MaxValue)
            return false;
        var side = new Team(clubData.ID);
        int age = playerData.Age;
        float usualAge = TeamAge.Calculate;
        if (usualAge > age && side.AverageAge < TeamAge.MinValue)
            return false;
        if (age < Grown)
            return SquadU21Composition.IsPlayerSuitableForClub(playerData, clubData);
        return !(age > usualAge && side.AverageAge > TeamAge.MaxValue)
            && side.Value <= TeamValue.MaxValue
            && side.AverageRating <= TeamRating.MaxValue;
    }
}
