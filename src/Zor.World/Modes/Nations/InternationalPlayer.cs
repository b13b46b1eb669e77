namespace Zor.World;

/// <summary>A player who has been called up by his country.</summary>
public partial class InternationalPlayer
{
    public int ID { get; set; }

    public InternationalCareerStats InternationalCareerStats { get; set; } = new();

    public PlayerData Data => Game.playerData(ID);

    public short CountryDataID => Data.CountryDataID;

    /// <summary>Null for a player of a country that the user does not lead.</summary>
    public InternationalPlayerStatusInfo? Status
    {
        get
        {
            var managed = InternationalController.Instance.ManagedAssociation;
            if (managed.AssociationID == 0 || managed.AssociationID != CountryDataID)
                return null;
            managed.AddPlayer(Data);
            return managed.PlayerStatus[ID];
        }
    }

    /// <summary>0 to 100.</summary>
    public int Fitness => Status?.Fitness ?? Data.Fitness;

    public int Morale => Data.Morale + (Status?.moraleBoost ?? 0);

    /// <summary>Null for a player of a country that the user does not lead.</summary>
    public InternationalPlayerTeamCohesion? Cohesion => (InternationalPlayerTeamCohesion?)Status?.Cohesion;
}
