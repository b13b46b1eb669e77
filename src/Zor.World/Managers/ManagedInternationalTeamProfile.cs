namespace Zor.World;

/// <summary>The user's record with national teams.</summary>
public sealed class ManagedInternationalTeamProfile : ManagedTeamProfile
{
    /// <summary>Countries count by years: the clubs begin a new season in the middle of a tournament.</summary>
    public override string RunningSeasonID => Game.GetInstance().CurrentDate.Year.ToString(CultureInfo.InvariantCulture);

    public void InitNewSeason() => InitNewSeason(Game.GetInstance().CurrentManagedAssociationId);

    /// <summary>The national team of the user has won a tournament.</summary>
    public void AddTrophy(int compID)
    {
        var game = Game.GetInstance();
        string id = $"IntCup{game.g_competitions[compID].Cup.CupDataID}";
        AddOrUpdateTrophy(
            new Trophy(Trophy.TrophyType.Continental, compID, id, "Trophies/International/" + id, RunningSeasonID),
            game.CurrentManagedAssociationId
        );
    }

    /// <summary>For careers that were saved before they had this record.</summary>
    public void FixOldSave()
    {
        if (Game.GetInstance() is { ManagesInternationalTeam: true } game)
            AddNewCareerEntry(game.CurrentManagedAssociationId);
    }
}
