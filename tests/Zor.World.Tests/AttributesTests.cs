namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class AttributesTests : IDisposable
{
    private readonly PlainWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void AMidfielderWithoutVotes()
    {
        var attributes = Attribs.SetAttributesForPlayer(Midfielder(rating: 80, potential: 85, age: 25));
        Assert.Equal(9.9645, attributes.attrs[Attribs.Pace], 4);
        Assert.Equal(64.84, attributes.attrsDisplay[Attribs.Pace], 0.01);
        Assert.Equal(9.4, attributes.attrs[Attribs.Passing], 6);
        Assert.Equal(10.325, attributes.attrs[Attribs.Leadership], 6);
        Assert.Equal(0, attributes.attrs[Attribs.Volleying]);
        Assert.Equal(35.36, attributes.attrsDisplay[Attribs.Volleying], 0.01);
        Assert.Equal(8, attributes.groupedAttrs.Length);
    }

    [Theory]
    [InlineData(17, Attribs.Pace, -0.3)]
    [InlineData(18, Attribs.Pace, 0)]
    [InlineData(31, Attribs.WorkRate, -0.3)]
    [InlineData(33, Attribs.Stamina, -0.3)]
    [InlineData(35, Attribs.Aggression, -0.5)]
    [InlineData(35, Attribs.Strength, -0.3)]
    public void AgeTakesFromTheBody(int age, byte attribute, double change)
    {
        double atHisBest = Attribs.SetAttributesForPlayer(Midfielder(80, 85, 25)).attrs[attribute];
        Assert.Equal(change, Attribs.SetAttributesForPlayer(Midfielder(80, 85, age)).attrs[attribute] - atHisBest, 6);
    }

    [Fact]
    public void VotedAttributesStandOut()
    {
        // The rank of each attribute by id: people voted finishing his best and tackling his second best; the rest got no vote.
        string votes = string.Join(
            ',',
            Enumerable
                .Range(0, 29)
                .Select(id =>
                    id switch
                    {
                        Attribs.Finishing => 1,
                        Attribs.Tackling => 2,
                        _ => 0,
                    }
                )
        );
        var plain = Attribs.SetAttributesForPlayer(Midfielder(80, 85, 25)).attrs;
        var voted = Midfielder(80, 85, 25);
        (voted.attrsstr, voted.numvotes, voted.usevotes) = (votes, 12, true);
        var attributes = Attribs.SetAttributesForPlayer(voted);
        Assert.Equal((Attribs.Finishing, 29), attributes.orderedAttrsVotes![0]);
        Assert.Equal(21 / 40.0 * 20 * 0.9 + 3, attributes.attrs[Attribs.Finishing], 6);
        Assert.True(attributes.attrs[Attribs.Tackling] > plain[Attribs.Tackling]);
        Assert.Equal(plain[Attribs.Crossing], attributes.attrs[Attribs.Crossing]);
    }

    [Theory]
    [InlineData(PlayerPosition.GK, Constants.DescSupportStriker, 14)]
    [InlineData(PlayerPosition.GK | PlayerPosition.DC, 0, 14)]
    [InlineData(PlayerPosition.AMC, Constants.DescSupportStriker, 25)]
    [InlineData(PlayerPosition.DR, 0, 25)]
    public void EveryKindOfPlayerHasAttributesFrom1To20(PlayerPosition position, byte type, int count)
    {
        var player = world.Player(position, 34, 99, 99);
        player.Description = type;
        var set = Attribs.GetAttributesForMatchEngine(player).attrs.Where(value => value != 0).ToList();
        Assert.Equal(count, set.Count);
        Assert.All(set, value => Assert.InRange(value, 1, 20));
    }

    [Fact]
    public void TheYearlyChangeGoesOnAfter2038()
    {
        var player = world.Player(PlayerPosition.MC, 16);
        var days = new List<int>();
        for (int year = 2024; year < 2044; year++)
        {
            int changes = 0;
            world.Game.CurrentDate = new DateTime(year, 1, 1);
            int before = player.AttributeAge(player.Age);
            for (; world.Game.CurrentDate.Year == year; world.Game.CurrentDate = world.Game.CurrentDate.AddDays(1))
                changes += player.AttributeAge(player.Age) != before && (before = player.AttributeAge(player.Age)) > 0 ? 1 : 0;
            days.Add(changes);
        }
        Assert.Equal(20, days.Sum(), 1.0);
    }

    private static AttrPlayerStruct Midfielder(double rating, int potential, int age) =>
        new()
        {
            pos = (int)PlayerPosition.MC,
            desc = Constants.DescGeneralMid,
            rating = rating,
            potential = potential,
            age = age,
        };
}
