namespace Zor.World;

/// <summary>The user's record with national teams.</summary>
public sealed class ManagedInternationalTeamProfile : ManagedTeamProfile
{
    public void InitNewSeason() => InitNewSeason(Managed);

    /// <summary>The national team of the user has won a tournament.</summary>
    public void AddTrophy(int compID)
    {
        string id = $"IntCup{Game.GetInstance().g_competitions[compID].Cup.CupDataID}";
        AddOrUpdateTrophy(new Trophy(Trophy.TrophyType.Continental, compID, id, "Trophies/International/" + id), Managed);
    }

    /// <summary>For careers that were saved before they had this record.</summary>
    public void FixOldSave()
    {
        if (Managed > 0)
            AddNewCareerEntry(Managed);
    }

    private static short Managed => (short)Game.GetInstance().CurrentManagedAssociationId;
}
