namespace Zor.World;

public partial class PlayerData
{
    /// <summary>With which rating boys begin at any club. The greatest play among men already.</summary>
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

    /// <summary>Fills a new player who follows another; his potential must be set.</summary>
    public void InitRespawn(int originalPlayerId)
    {
        StartRating = FirstRating;
        InitAttributes(Game.playerData(originalPlayerId));
        Game.countryData(CountryDataID)?.PlayerRespawned(this);
    }

    /// <summary>Fills a boy of the user's academy, who has learned no less than others of his talent.</summary>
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
