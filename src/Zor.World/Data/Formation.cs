namespace Zor.World;

/// <summary>Eleven places on the grid of the pitch, and the squad that fills them well.</summary>
public sealed class Formation
{
    private const int NumPlaces = 11;

    private string name = "";
    private int posDataIdx;

    public int Id { get; init; }

    /// <summary>The places in line-up order; empty for a formation that the user has not made.</summary>
    public FormationPosData[] PosData { get; set; } = [];

    public FormationSquadPositions SquadPositions { get; } = new();

    /// <summary>The name in the user's language.</summary>
    public string Name
    {
        get =>
            NameToKeep is { Length: > 0 } known
                ? Translation.TemplateReplace(
                    known,
                    ("Wingers", Translation.GetText("inst-wingers")),
                    ("Diamond", Translation.GetText("inst-diamond")),
                    ("Defensive", Translation.GetText("inst-defensive")),
                    ("Sweeper", Translation.GetText("inst-sweeper"))
                )
                : Translation.GetText("empty");
        set => name = value;
    }

    /// <summary>The name with its variable words not yet translated, for a formation of the user's that is named after this one.</summary>
    public string NameToKeep =>
        Id >= FormationData.CustomFormationID1 && Game.instance?.ManagedClubProfile.CustomFormations.GetValueOrDefault(Id) is { } kept
            ? kept.Name
            : name;

    public void SetFormationPositions(FormationPositionDataRec positionDataRec)
    {
        if (PosData.Length == 0)
            PosData = new FormationPosData[NumPlaces];
        if (posDataIdx == NumPlaces)
            throw new InvalidDataException($"formation {Id} has more than {NumPlaces} places");
        PosData[posDataIdx++] = new FormationPosData(positionDataRec.XCoord, positionDataRec.YCoord);
    }

    public void SetRequiredSquadPositions(FormationSquadPositionDataRec formationSquadPositionDataRec) =>
        SquadPositions.SetRequiredSquadPositions(formationSquadPositionDataRec);
}
