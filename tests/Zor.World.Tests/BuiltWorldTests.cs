namespace Zor.World.Tests;

/// <summary>The world built from the repository's sources, as it is and with faults added before its files are written.</summary>
[Collection(ProcessWide.Name)]
public sealed class BuiltWorldTests(RealWorld real, BuiltWorldTests.DamagedWorld damaged) : IClassFixture<BuiltWorldTests.DamagedWorld>
{
    private static readonly (string Finding, Action<WorldSource> Damage)[] Damages =
    [
        ("plays in league 28 and in league 29", w => League(w, 28).Members[5] = League(w, 29).Members[3]),
        ("plays in no league", _ => { }), // the club whose place the one before has taken
        ("manager 1177 is missing, since ids have no gap", w => w.Managers.Find(m => m.Id == 1177)!.Id = 1190),
        ("formation 3 has 10 places and not 11", w => w.Formations[3].Places.RemoveAt(10)),
        ("starts with 2 keepers", w => League(w, 36).Members[4].Players.First(p => p.IsKeeper).Position = PlayerPosition.DC),
        ("clubs that always draw", w => League(w, 51).Members.GetRange(1, 2).ForEach(c => c.Players.ForEach(p => p.Rating = 85))),
        ("people and 7 seats", w => League(w, 39).Members[0].Stadium.Seats = 7),
        ("stadium 15 exists", w => League(w, 40).Members[2].Stadium.Id = 15),
        ("is 16 and among the best eleven", w => League(w, 30).Members[3].Players[1].Born = new(2006, 3, 1)),
        ("has no winner of 2019", w => w.Cups[0].Honours.RemoveAll(h => h.Year == 2019)),
        ("enters 2 times in Europe", w => w.Competitions[1].DirectClubs[3] = w.Competitions[0].DirectClubs[3]),
        ("has two strips that look alike", w => League(w, 66).Members[3].Away = League(w, 66).Members[3].Home),
        ("is called Player", w => w.Players[99].Forename = "Player"),
        ("with the potential 60", w => w.Players.Find(p => p.Rating > 80)!.Potential = 60),
        (
            "tier 4 stands in row 4, or is richer than the one before",
            w =>
                w.Tiers[4] = new()
                {
                    Id = 4,
                    MinSquadValue = w.Tiers[3].MinSquadValue + 1,
                    Clubs = w.Tiers[4].Clubs,
                }
        ),
    ];

    public static TheoryData<string> Findings => [.. Damages.Select(d => d.Finding)];

    [Theory]
    [MemberData(nameof(Findings))]
    public void EveryFaultIsFoundInOneRun(string finding) =>
        Assert.Contains(damaged.Findings, found => found.ToString().Contains(finding, StringComparison.Ordinal));

    [Fact]
    public void TheSourcesBreakNoRule()
    {
        using var world = new TrialWorld(real);
        Assert.Empty(world.Findings);
    }

    [Fact]
    public void AMissingTextIsNamed()
    {
        using var world = new SmallWorld();
        var findings = new TextRule(key => key is not ("nat-Denmark" or "super-cup")).Check(WorldLoader.Load());
        Assert.Equal(["nat-Denmark", "super-cup"], findings.Select(f => f.Record));
    }

    [Fact]
    public void TheDutchWriteVanSmallAfterAForename()
    {
        using var folder = new SmallWorld();
        using var world = WorldCheck.Open(real.Files);
        var names = world.Game.g_PlayerData.Values.Where(man => man.CountryDataID == Association.NetherlandsID).Select(man => man.Name);
        Assert.Contains(names, name => name.Contains(" van ", StringComparison.Ordinal));
        Assert.DoesNotContain(names, name => name.Contains(" Van ", StringComparison.Ordinal));
    }

    /// <summary>A few points more in another formation are no reason to give up what a country is used to.</summary>
    [Fact]
    public void NearlyAllCountriesKeepTheirFormationUnderTheUser()
    {
        using var folder = new SmallWorld();
        using var world = WorldCheck.Open(real.Files);
        world.Game.CurrentDate = PlainWorld.Start;
        var countries = world.Game.g_InternationalTeam.Values.ToList();
        int kept = countries.Count(country =>
            TacticsController.GetSuitedFormation(country.AssociationID, GameMode.International, (byte)country.FormationID)
            == country.FormationID
        );
        Assert.InRange(kept, countries.Count * 9 / 10, countries.Count);
    }

    private static SourceLeague League(WorldSource world, int id) => world.Leagues.Find(l => l.Id == id)!;

    /// <summary>Has all faults at once: the check must not stop at the first.</summary>
    public sealed class DamagedWorld : IDisposable
    {
        private readonly TrialWorld world = new(source =>
        {
            foreach (var (_, damage) in Damages)
                damage(source);
        });

        public IReadOnlyList<WorldFinding> Findings => world.Findings;

        public void Dispose() => world.Dispose();
    }
}
