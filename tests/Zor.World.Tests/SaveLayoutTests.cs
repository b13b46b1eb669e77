namespace Zor.World.Tests;

/// <summary>Records as they stand in the game file.</summary>
public sealed class SaveLayoutTests
{
    [Fact]
    public void FieldsStandInTheOrderOfTheFormat()
    {
        var traits = new PlayerHiddenAttributes
        {
            _ambitionValue = 1,
            _loyaltyValue = 2,
            _handlingPressureValue = 3,
        };
        Assert.Equal([1, 2, 3], Written(traits));
        Assert.Equal((byte)3, Back(traits)._handlingPressureValue);
        // A date, an amount and a number of goals of 4 bytes each, then the date of 8 and the kind.
        byte[] match = Written(
            new PlayerPerformanceItem
            {
                MinutesPlayed = 1,
                Performance = 2,
                GoalsScored = 3,
            }
        );
        Assert.Equal((1, 2, 3, 24), (match[0], match[4], match[8], match.Length));
    }

    [Fact]
    public void AMissingContractIsAMark()
    {
        var bid = new TransferBid
        {
            PlayerId = 7,
            ContractInfo = null,
            SuggestedAmount = 9,
        };
        Assert.Equal((1, 9), (Written(bid)[^5], Written(bid)[^4]));
        Assert.Null(Back(bid).ContractInfo);
        bid.ContractInfo = new ContractInfo { SigningFee = 5 };
        Assert.Equal((5, 9), (Back(bid).ContractInfo!.SigningFee, Back(bid).SuggestedAmount));
        Assert.Equal(24, Written(new LoanDeal()).Length);
    }

    [Fact]
    public void ObjectivesComeBackAsTheirOwnKind()
    {
        var list = new ClubObjectivesList
        {
            ClubObjectives =
            [
                new GrowthObjective { AmountNeeded = 3 },
                new CompClubObjective { CompID = 4 },
                new FinancialObjective { Failed = true },
            ],
        };
        var back = Back(list).ClubObjectives;
        Assert.Equal(list.ClubObjectives.Select(objective => objective.GetType()), back.Select(objective => objective.GetType()));
        Assert.Equal((3.0, 4, true), (((GrowthObjective)back[0]).AmountNeeded, ((CompClubObjective)back[1]).CompID, back[2].Failed));
    }

    [Fact]
    public void QueuesKeepTheirLimitAndMixedValuesTheirKind()
    {
        var stats = new PlayerCareerStats();
        for (int rating = 1; rating <= 9; rating++)
            stats.RecentMatchRatings.list.Enqueue(rating);
        var back = Back(stats);
        back.RecentMatchRatings.list.Enqueue(10);
        Assert.Equal([5, 6, 7, 8, 9, 10], back.RecentForm);
        var message = new ScheduledMessage(
            [7, "Derby", new DateTime(2024, 2, 29), CompetitionType.Cup, (short)3],
            new DateTime(2024, 1, 1)
        );
        Assert.Equal([7, "Derby", new DateTime(2024, 2, 29), (int)CompetitionType.Cup, (short)3], Back(message).typeAndParams);
    }

    [Fact]
    public void TextsThatMayBeMissingStayMissing()
    {
        var cup = Back(new Cup { LogoFilename = null, Name = null });
        Assert.Equal((null, "Cup"), (cup.LogoFilename, cup.Name));
        Assert.Contains(
            "StageName",
            Assert.Throws<InvalidOperationException>(() => Written(new Fixture { StageName = null! })).Message,
            StringComparison.Ordinal
        );
    }

    /// <summary>Fields that came later are simply not there.</summary>
    [Fact]
    public void OlderFilesCanBeRead()
    {
        var writer = new SaveWriter();
        writer.Write(new List<int> { 5, 6 });
        writer.Write(42);
        var reader = new SaveReader(writer.Written.ToArray()) { Version = 3 };
        Assert.Equal([5, 6], reader.Read<PlayerSquad>().players);
        Assert.Equal(42, reader.Read<int>());
    }

    [Fact]
    public void AListLongerThanTheFileIsDamage() =>
        Assert.Throws<SaveFileException>(() => new SaveReader([255, 255, 255, 127, 0]).Read<List<int>>());

    private static byte[] Written<T>(T record)
    {
        var writer = new SaveWriter();
        writer.Write(record);
        return writer.Written.ToArray();
    }

    private static T Back<T>(T record)
    {
        var reader = new SaveReader(Written(record));
        var back = reader.Read<T>();
        Assert.True(reader.IsAtEnd);
        return back;
    }
}
