namespace Zor.World.Tests;

/// <summary>An open career without any file, for rules about single players.</summary>
public sealed class PlainWorld : IDisposable
{
    public const int Seed = 7;

    public static readonly DateTime Start = new(2023, 7, 1);

    public PlainWorld()
    {
        Game = new Game
        {
            Seed = Seed,
            StartDate = Start,
            CurrentDate = Start,
        };
        Game.instance = Game;
        Game.Random.SetSeed(Seed);
        Game.g_CountryData[1] = new CountryData { Code = "ABC", Name = "Abecia" };
        FormationData.Formations = [FourFourTwo];
        FormationData.MakeGridPos();
    }

    private static Formation FourFourTwo =>
        new()
        {
            PosData =
            [
                new(3, 0),
                new(0, 1),
                new(2, 1),
                new(4, 1),
                new(6, 1),
                new(0, 5),
                new(2, 5),
                new(4, 5),
                new(6, 5),
                new(2, 8),
                new(4, 8),
            ],
        };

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
        var club = new Club
        {
            ID = id,
            Name = $"Club {id}",
            AssociationID = 1,
            CountryDataID = 1,
            BaseTier = tier,
        };
        club.squad.ClubId = id;
        Game.g_ClubData[id] = club;
        return club;
    }

    /// <summary>A club of a played league with equally good players: three keepers, then defenders, midfielders and forwards in turn.</summary>
    public Club ClubWithSquad(short id, int players, byte rating = 70, byte tier = 3, int age = 25)
    {
        PlayerPosition[] outfield = [PlayerPosition.DC, PlayerPosition.MC, PlayerPosition.FC];
        var club = Club(id, tier);
        for (int i = 0; i < players; i++)
        {
            var player = Player(i < 3 ? PlayerPosition.GK : outfield[i % 3], age, rating, rating, Game.g_PlayerData_NextPlayerID + 1, id);
            club.squad.AddPlayer(player.Id, eSquadAction.Ignore);
        }
        AddLeague(1);
        club.LeagueID = 1;
        Game.g_LeagueData[1].ClubIDs.Add(id);
        Game.g_LeagueData[1].NumTeams++;
        return club;
    }

    /// <summary>Adds a top division, with twelve transfer tiers around it.</summary>
    public void AddLeague(short id)
    {
        if (Game.g_LeagueData.ContainsKey(id))
            return;
        Game.g_LeagueData[id] = new LeagueData
        {
            Id = id,
            AssociationID = 1,
            Division = 1,
            SeasonOneStart = 7,
            SeasonOneEnd = 6,
        };
        Game.g_association[1] = new Association { ID = 1 };
        for (byte tier = 0; tier < 12; tier++)
            Game.transfersControllerInstance.TransferTierList.list.Add(
                new TransferTier(
                    new TransferTierRec
                    {
                        Id = tier,
                        MinimumSkill = 84 - 2 * tier,
                        MaximumSkill = 92 - 2 * tier,
                        MinimumPotential = 84 - 2 * tier,
                        MaximumPotential = 99 - 2 * tier,
                        MaxU23Value = 10_000_000,
                        MaxU30Value = 10_000_000,
                        MaxO29Value = 10_000_000,
                        Under23Count = 10,
                        Over30Count = 10,
                        ClubManagerTier = 50,
                    },
                    new SquadCompositionRec(),
                    new SquadU21CompositionRec()
                )
            );
    }

    /// <summary>Starts the season of a league, with its clubs in the order of their ids.</summary>
    public ChosenLeague PlayLeague(short id)
    {
        short[] clubs = [.. Game.g_LeagueData[id].ClubIDs];
        var league = new ChosenLeague
        {
            LeagueDataID = id,
            ClubID = clubs,
            ClubIX = [.. Enumerable.Range(0, clubs.Length).Select(i => (byte)i)],
        };
        Game.g_season.Leagues.Add(league);
        return league;
    }

    public void ManageClub(short id) =>
        Game.managedClub = [new ManagedClub { ClubID = id, AssociationID = World.Game.clubData(id)?.AssociationID ?? 1 }];
}
