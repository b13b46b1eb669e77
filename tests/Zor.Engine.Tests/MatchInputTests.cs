using Xunit;

namespace ME.Tests;

/// <summary>A match that could not be played is refused before it starts, with one line for each fault.</summary>
public class MatchInputTests
{
    public static TheoryData<string, Action<SeFixtureInfoTeamData>> Damages =>
        new()
        {
            { "has 6 players fit to start", side => Array.Clear(side.players, 2, 5) },
            { "has 6 players fit to start", side => Array.ForEach(side.players[1..6], player => player!.injType = 3) },
            { "no goalkeeper", side => side.players[1]!.pos = 4 },
            { "attribute of home player 5 lies outside", side => side.players[5]!.passing.value = 20.5f },
            { "attribute of home player 5 lies outside", side => side.players[5]!.pace.value = float.NaN },
            { "attribute of home player 5 lies outside", side => side.players[5]!.pace.value = -1f },
            { "height of home player 18 lies outside", side => side.players[18]!.height = 2.2f },
            { "height of home player 2 lies outside", side => side.players[2]!.height = float.NaN },
            { "formation 99 is unknown", side => side.inst.formationid = 99 },
        };

    [Theory, MemberData(nameof(Damages))]
    public void Bad_input_is_refused(string reason, Action<SeFixtureInfoTeamData> damage)
    {
        var input = TestMatch.Create(1, ClipTable.BuiltIn);
        damage(input.fixture.home);
        var refusal = Assert.Throws<MatchInputException>(() => new cSoccerEngine(input, new HeadlessHost()));
        Assert.Contains(reason, Assert.Single(refusal.Faults));
    }

    [Fact]
    public void Every_fault_has_its_line()
    {
        var input = TestMatch.Create(1, ClipTable.BuiltIn);
        input.fixture.home.inst.formationid = 99;
        input.fixture.away.players[3]!.height = 0f;
        Assert.Equal(2, input.FindFaults().Count);
    }

    [Fact]
    public void The_built_in_fixture_can_be_played()
    {
        var demo = new SeFixtureInfo();
        Assert.Equal(33, demo.testAttributes.Count);
        Assert.Equal(Trig.Pow(0.9f, 1.5f), demo.testAttributes[1].shotStopping.value);
        Assert.Equal(1f, demo.testAttributes[9].finishing.value);
        Assert.Equal(Trig.Pow(0.05f, 1.5f), demo.testAttributes[211].tackling.value);
        var input = new MatchInput
        {
            seed = 3,
            fixture = demo.fixtureInfo,
            formations = TestFormations.All,
            clips = ClipTable.BuiltIn,
        };
        Assert.Empty(input.FindFaults());
    }
}
