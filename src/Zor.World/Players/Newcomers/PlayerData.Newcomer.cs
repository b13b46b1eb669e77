namespace Zor.World;

public partial class PlayerData
{
    /// <summary>The rating with which a new player begins. The greatest talents are already good enough for a first team.</summary>
    private byte FirstRating =>
        SupposedPotential switch
        {
            > 94 => 85,
            > 89 => 79,
            > 84 => 75,
            > 74 => 70,
            > 69 => 65,
            _ => MinRating,
        };

    /// <summary>Completes a new player who replaces another one. His potential must be set before.</summary>
    public void InitRespawn(int originalPlayerId)
    {
        StartRating = FirstRating;
        InitAttributes(Game.playerData(originalPlayerId));
        Game.countryData(CountryDataID)?.PlayerRespawned(this);
    }

    /// <summary>
    /// Completes a player of the user's academy. His rating is at least as high as that of other new players with his potential.
    /// </summary>
    public void InitRespawnForClubYouth(PlayerData originalPlayerData)
    {
        StartRating = Math.Max(FirstRating, PlayerRespawnController.GenerateYouthRating(SupposedPotential));
        InitAttributes(originalPlayerData);
    }

    public void InitAttributes(PlayerData originalPlayerData)
    {
        CacheRating = StartRating;
        if (originalPlayerData.AttributesRank.Length > 0)
        {
            AttributesRankVotes = originalPlayerData.AttributesRankVotes;
            AttributesRank = originalPlayerData.AttributesRank;
        }
        HiddenAttributes = new PlayerHiddenAttributes();
        HiddenAttributes.InitRegen(this);
        concerns = null;
        PhotoFileName = "";
        Status = ePlayerStatus.RESPAWNED;
        RespawnDate = Game.GetInstance().CurrentDate;
    }

    public void GenerateRating(byte maxPotential)
    {
        SupposedPotential = GeneratedPotential = maxPotential;
        StartRating = (byte)Math.Clamp(maxPotential - 10, MinRating, 75);
    }
}
