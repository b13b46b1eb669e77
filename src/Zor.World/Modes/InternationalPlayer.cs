namespace Zor.World;

/// <summary>A player who has been called up by his country.</summary>
public partial class InternationalPlayer
{
    public int ID { get; set; }

    public InternationalCareerStats InternationalCareerStats { get; set; } = new();

    public PlayerData Data => Game.playerData(ID);

    public short CountryDataID => Data.CountryDataID;

    /// <summary>0 to 100, as at his club.</summary>
    public int Fitness => Data.Fitness;
}
