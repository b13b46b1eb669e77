namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class NewcomerTests : IDisposable
{
    private readonly PlainWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void ASuccessorTakesAfterTheRetiredPlayerAndTheCareersChanceGoesOn()
    {
        var old = world.Player(PlayerPosition.FC, age: 36, rating: 80, potential: 88);
        (old.Height, old.Weight, old.Foot, old.RGYBCode) = (185, 80, 1, RGYBCode.Blue);
        world.Game.g_player_respawnprofile.Init();
        int seed = world.Game.Random.GetSeed();
        var boy = PlayerRespawnController.RespawnRetiredPlayer(old);
        Assert.Equal(seed, world.Game.Random.GetSeed());
        Assert.True(old.IsRespawned);
        Assert.Same(boy, Game.playerData(boy.Id));
        Assert.Equal(
            (16, old.Position, old.Foot, old.RGYBCode, 88, 75),
            (boy.Age, boy.Position, boy.Foot, boy.RGYBCode, boy.SupposedPotential, boy.StartRating)
        );
        Assert.InRange(boy.Height, 180, 190);
        Assert.Equal("Al Bo1", boy.Name);
        Assert.Equal(boy.StartRating, boy.GetRating());
    }

    [Fact]
    public void NamesAreThoseThatASearchThroughAllIdsFinds()
    {
        world.Game.g_CountryData[2] = new CountryData { Code = "XYZ" };
        foreach (int id in new[] { 7, 3, 12, 9, 5 })
            (world.Player(PlayerPosition.MC, id: id).Forename, Game.playerData(id).CountryDataID) = ($"N{id}", (short)(id == 9 ? 2 : 1));
        world.Game.g_player_respawnprofile.Init();
        int ids = world.Game.g_player_respawnprofile.firstRespawnPlayerId;
        for (int seed = 1; seed < 200; seed++)
        {
            world.Game.Random.SetSeed(seed);
            string name = Generator.GetPlayerName(1);
            int k = new RNG(seed).GetRand();
            for (k %= ids; !(world.Game.g_PlayerData.TryGetValue(k, out var player) && player.CountryDataID == 1); k = (k + 1) % ids) { }
            Assert.StartsWith($"N{k},", name);
        }
        Assert.Equal("John,Smith,0", Generator.GetPlayerName(77));
    }

    [Fact]
    public void BirthdaysFitTheAge()
    {
        world.Game.CurrentDate = new DateTime(2030, 7, 1);
        var days = Enumerable.Range(0, 5000).Select(_ => Generator.GetPlayerDOB(20)).ToList();
        Assert.Equal((new DateTime(2009, 7, 4), new DateTime(2010, 7, 1)), (days.Min(), days.Max()));
    }

    [Theory]
    [InlineData(89, 1)]
    [InlineData(90, 2)]
    public void StarsAreFollowedWhereTheyAreMissing(byte potential, int nationality)
    {
        for (int id = 1; id <= 10; id++)
            world.Player(PlayerPosition.FC, potential: 92, id: id).CountryDataID = (short)(id <= 7 ? 2 : 1);
        var profile = world.Game.g_player_respawnprofile;
        profile.Init();
        Game.playerData(1).Status = ePlayerStatus.RETIRED;
        world.Game.ActivePlayers.Retired();
        profile.FillRespawnProfile(false);
        Assert.Equal(nationality, profile.PickNationalityForRespawn(world.Player(PlayerPosition.FC, potential: potential, id: 20)));
    }

    [Fact]
    public void ScarceYouthIsCounted()
    {
        for (int id = 1; id <= 10; id++)
            world.Player(PlayerPosition.FC, age: 17, potential: 83, id: id);
        var profile = world.Game.g_player_respawnprofile;
        profile.Init();
        Assert.False(profile.FillSummaryForRequiredRespawns());
        Retire(1);
        Assert.False(profile.FillSummaryForRequiredRespawns());
        Retire(2);
        Assert.True(profile.FillSummaryForRequiredRespawns());
        Assert.Equal(2, profile.diffsummary.Cast<int>().Sum());

        void Retire(int id)
        {
            Game.playerData(id).Status = ePlayerStatus.RETIRED;
            world.Game.ActivePlayers.Retired();
            profile.FillRespawnProfile(false);
        }
    }
}
