namespace Zor.World.Tests;

/// <summary>An open career without any file, for rules about single players.</summary>
public sealed class PlainWorld : IDisposable
{
    public const int Seed = 7;

    public static readonly DateTime Start = new(2023, 7, 1);

    public PlainWorld()
    {
        Game = new Game { Seed = Seed, StartDate = Start, CurrentDate = Start };
        Game.instance = Game;
        Game.Random.SetSeed(Seed);
        Game.g_CountryData[1] = new CountryData { Code = "ABC", Name = "Abecia" };
    }

    public Game Game { get; }

    public void Dispose() => Game.instance = null;

    public PlayerData Player(PlayerPosition position, int age = 25, byte rating = 70, byte potential = 80, int id = 1, short club = 0)
    {
        var player = new PlayerData
        {
            Id = id,
            Forename = "Al",
            Surname = $"Bo{id}",
            CountryDataID = 1,
            Position = (int)position,
            PreferredPosition = (int)position,
            StartRating = rating,
            CacheRating = rating,
            SupposedPotential = potential,
            GeneratedPotential = potential,
            DateOfBirth = Start.AddYears(-age).AddDays(-100),
            ClubId = club,
        };
        Game.g_PlayerData[id] = player;
        Game.g_PlayerData_NextPlayerID = Math.Max(Game.g_PlayerData_NextPlayerID, id + 1);
        return player;
    }

    public Club Club(short id, byte tier = 3)
    {
        var club = new Club { ID = id, Name = $"Club {id}", AssociationID = 1, CountryDataID = 1, BaseTier = tier };
        club.squad.ClubId = id;
        Game.g_ClubData[id] = club;
        return club;
    }
}
