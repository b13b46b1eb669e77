namespace Zor.World;

/// <summary>Makes new players, each modelled on an older one, so that the world never runs out of them.</summary>
public static partial class PlayerRespawnController
{
    public const byte InstantRespawnAge = 17;

    private const int SuccessorAge = 16;

    private static Game Game => World.Game.GetInstance();

    /// <summary>The next free id, with an empty player under it.</summary>
    public static int AllocateNextPlayerId()
    {
        int id = Game.g_PlayerData_NextPlayerID++;
        Game.g_PlayerData[id] = new PlayerData();
        return id;
    }

    /// <summary>A new record that resembles another player's; it is not stored.</summary>
    public static PlayerData CreateRespawn(int id, PlayerData originalPlayerData, int nationality, int age)
    {
        string[] name = Generator.GetPlayerName(nationality).Split(',');
        return new PlayerData
        {
            Forename = name[0],
            Surname = name[1],
            Id = id,
            CountryDataID = (short)nationality,
            DateOfBirth = Generator.GetPlayerDOB(age),
            Position = originalPlayerData.Position,
            PreferredPosition = originalPlayerData.PreferredPosition,
            Foot = originalPlayerData.Foot,
            SupposedPotential = originalPlayerData.SupposedPotential,
            GeneratedPotential = originalPlayerData.SupposedPotential,
            Description = originalPlayerData.Description,
            HairColour = originalPlayerData.HairColour,
            HairStyle = originalPlayerData.HairStyle,
            SkinColour = originalPlayerData.SkinColour,
            FacialHair = originalPlayerData.FacialHair,
            RGYBCode = originalPlayerData.RGYBCode,
            Height = Near(originalPlayerData.Height),
            Weight = Near(originalPlayerData.Weight),
        };

        static byte Near(byte measure) => unchecked((byte)(measure + Game.Random.GetRand(0, 10) - 5));
    }

    /// <summary>Creates a new player who replaces another one. Nobody is replaced twice.</summary>
    public static int RespawnPlayer(int originalPlayerId, int age, int nationality, RespawnReason reason)
    {
        int seed = Game.Random.GetSeed();
        Game.Random.SetSeed(unchecked((originalPlayerId + age + nationality + seed) * 1234) % Constants.MAX_SEED);
        int id = AllocateNextPlayerId();
        var original = World.Game.playerData(originalPlayerId);
        var player = CreateRespawn(id, original, nationality, age);
        Register(player);
        original.IsRespawned = true;
        player.InitRespawn(originalPlayerId);
        Game.Random.SetSeed(seed);
        return id;
    }

    public static PlayerData RespawnRetiredPlayer(PlayerData playerData) =>
        World.Game.playerData(RespawnPlayer(playerData.Id, SuccessorAge, PickNationalityForRespawn(playerData), RespawnReason.Retirement));

    public static int PickNationalityForRespawn(PlayerData retiredPlayer) =>
        Game.g_player_respawnprofile.PickNationalityForRespawn(retiredPlayer);

    /// <summary>
    /// Creates a player of seventeen for a club that is short of players; 0 when no player can be found whom he could replace.
    /// </summary>
    /// <remarks>Afterwards the career's random numbers continue from a seed made of the position and the club.</remarks>
    public static int GiveRespawnToClub(short clubId, int position, byte maxPotential)
    {
        Game.Random.SetSeed(position + clubId);
        maxPotential = Math.Max(maxPotential, (byte)PlayerData.MinRating);
        if ((FindVeteran(position, maxPotential) ?? FindModel(position, maxPotential)) is not { } model)
            return 0;
        int id = RespawnPlayer(model.Id, InstantRespawnAge, World.Game.clubData(clubId)!.CountryDataID, RespawnReason.EmergencyRespawn);
        World.Game.playerData(id).GenerateRating(maxPotential);
        new TransferPlayer { PlayerId = id }.TransferRespawnToClub(clubId);
        return id;
    }

    public static int GiveRespawnToManagedClub(short clubId, int position, SquadGap gap = default)
    {
        int id = GiveRespawnToClub(clubId, position, GenerateYouthPotential());
        if (id == 0)
            return 0;
        var player = World.Game.playerData(id);
        player.SetSquadStatus(ePlayerSquadStatus.Youngster);
        Game.CurrentManagedClub.AddPlayer(player, false);
        MessageManager.ChairmanSignsPlayer(id, gap);
        return id;
    }

    private static void Register(PlayerData player)
    {
        Game.g_PlayerData[player.Id] = player;
        Game.ActivePlayers.Changed();
    }

    /// <summary>
    /// A player who is about to retire. He would be replaced soon anyway, so replacing him now keeps the number of players stable.
    /// Replacing a young player would add one for many years.
    /// </summary>
    private static PlayerData? FindVeteran(int position, byte maxPotential) =>
        Game
            .g_PlayerData.Values.Where(player =>
                !player.IsRetired
                && !player.IsRespawned
                && (position == 0 || (player.Position & position) != 0)
                && player.Age >= RatingData.EarliestRetirementAge - 1
                && player.RetirementAge - player.Age <= 1
            )
            .OrderBy(player => Math.Abs(player.SupposedPotential - maxPotential))
            .ThenBy(player => player.Id)
            .FirstOrDefault();

    /// <summary>
    /// A recent player of this position who has not been replaced yet: the first whose potential is lower than wanted, else the last one.
    /// </summary>
    private static PlayerData? FindModel(int position, byte maxPotential)
    {
        PlayerData? model = null;
        for (int id = Game.g_PlayerData_NextPlayerID - Game.Random.GetRand(3000, 4000); id < Game.g_PlayerData_NextPlayerID; id++)
        {
            if (
                !Game.g_PlayerData.TryGetValue(id, out var player)
                || player.IsRespawned
                || position != 0 && (player.Position & position) == 0
            )
                continue;
            model = player;
            if (player.SupposedPotential < maxPotential)
                break;
        }
        return model;
    }
}
