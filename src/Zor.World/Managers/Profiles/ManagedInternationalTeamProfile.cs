namespace Zor.World;

/// <summary>The user's record with national teams.</summary>
public sealed class ManagedInternationalTeamProfile : ManagedTeamProfile
{
    /// <summary>The calendar year. The season of the clubs would change in the middle of a tournament.</summary>
    public override string RunningSeasonID => Game.GetInstance().CurrentDate.Year.ToString(CultureInfo.InvariantCulture);

    public void InitNewSeason() => InitNewSeason(Game.GetInstance().CurrentManagedAssociationId);

    /// <summary>Adds a tournament that the user's national team has won.</summary>
    public void AddTrophy(int compID)
    {
        var game = Game.GetInstance();
        string id = $"IntCup{game.g_competitions[compID].Cup.CupDataID}";
        AddOrUpdateTrophy(
            new Trophy(Trophy.TrophyType.Continental, compID, id, "Trophies/International/" + id, RunningSeasonID),
            game.CurrentManagedAssociationId
        );
    }

    /// <summary>Adds the record of the present job to careers that were saved before such records existed.</summary>
    public void FixOldSave()
    {
        if (Game.GetInstance() is { ManagesInternationalTeam: true } game)
            AddNewCareerEntry(game.CurrentManagedAssociationId);
    }
}
