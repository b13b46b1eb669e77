/*
 * Checks the bytes that SaveWriter produces for game records and what SaveReader makes of them.
 * Most tests fill a record, pass it through Written to get its bytes or through Back for a full
 * round trip, then compare. Layout is pinned by exact bytes and lengths, because a round trip
 * alone would still pass if writer and reader changed together. The tests on instructions and on
 * reading players also go through the static Game.instance, which they set themselves before the
 * call they examine.
 */
using ME;

namespace Zor.World.Tests;

/// <summary>The bytes of records in the game file.</summary>
public sealed class SaveLayoutTests
{
    /// <summary>The bytes for each of the three sides whose instructions are saved.</summary>
    private static readonly string[] OldInstructions =
    [
        "010000000200000003000000040000000500000006000000070000000100010001001200000013000000140000001600000018000000190000000C0000000B00000011000000010D00000008090A0E0F10",
        "0100000012131415161704030219180706050100010001000C0B11010D08090A0E0F10",
        "01020304050607010001000100121314151617181908090A0B0C0D010E0F1011",
    ];

    [Fact]
    public void FieldsStandInTheOrderOfTheFormat()
    {
        var traits = new PlayerHiddenAttributes
        {
            _ambitionValue = 1,
            _loyaltyValue = 2,
            _handlingPressureValue = 3,
        };
        // Three fields give exactly three bytes, so each takes one byte and nothing such as a
        // header or length stands before them.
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
        // Numbers are stored low byte first, so 1, 2 and 3 show up at offsets 0, 4 and 8. The
        // total is 3 × 4 + 8 for the date + 4 for the kind = 24.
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
        // Counted from the end, the last four bytes are SuggestedAmount, whose low byte is 9. The
        // byte before them is the mark, 1 for a missing contract, and no contract bytes follow it.
        Assert.Equal((1, 9), (Written(bid)[^5], Written(bid)[^4]));
        Assert.Null(Back(bid).ContractInfo);
        bid.ContractInfo = new ContractInfo { SigningFee = 5 };
        // With a contract present, its fields lie between the mark and the amount. Reading the 9
        // back shows that the reader consumed the whole contract.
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
        // The list is declared with a common kind of objective, so the concrete type has to be
        // recovered from the file, in the same order.
        Assert.Equal(list.ClubObjectives.Select(objective => objective.GetType()), back.Select(objective => objective.GetType()));
        Assert.Equal((3.0, 4, true), (((GrowthObjective)back[0]).AmountNeeded, ((CompClubObjective)back[1]).CompID, back[2].Failed));
    }

    [Fact]
    public void QueuesKeepTheirLimitAndMixedValuesTheirKind()
    {
        var stats = new PlayerCareerStats();
        for (int rating = 1; rating <= 9; rating++)
            stats.RecentMatchRatings.list.Enqueue(rating);
        // The limit has to survive reading: adding 10 to the restored queue leaves the six latest
        // ratings, 5 to 10, in RecentForm.
        var back = Back(stats);
        back.RecentMatchRatings.list.Enqueue(10);
        Assert.Equal([5, 6, 7, 8, 9, 10], back.RecentForm);
        var message = new ScheduledMessage(
            [7, "Derby", new DateTime(2024, 2, 29), CompetitionType.Cup, (short)3],
            new DateTime(2024, 1, 1)
        );
        // An enum value comes back as a plain int, while the short stays a short. Code that takes
        // such a parameter from a loaded message has to expect the int.
        Assert.Equal([7, "Derby", new DateTime(2024, 2, 29), (int)CompetitionType.Cup, (short)3], Back(message).typeAndParams);
    }

    [Fact]
    public void TextsThatMayBeMissingStayMissing()
    {
        // The two nulls end differently: the logo stays null, while the name reads as "Cup".
        var cup = Back(new Cup { LogoFilename = null, Name = null });
        Assert.Equal((null, "Cup"), (cup.LogoFilename, cup.Name));
        // A text that must be present stops the writing itself, and the message names the field at
        // fault.
        Assert.Contains(
            "StageName",
            Assert.Throws<InvalidOperationException>(() => Written(new Fixture { StageName = null! })).Message,
            StringComparison.Ordinal
        );
    }

    /// <summary>Older files lack the fields that later versions have added.</summary>
    [Fact]
    public void OlderFilesCanBeRead()
    {
        // These bytes imitate a version 3 squad, which holds just the list of players. The 42
        // behind it is a sentinel: if the reader took bytes for fields that version lacks, the
        // last read would not give 42.
        var writer = new SaveWriter();
        writer.Write(new List<int> { 5, 6 });
        writer.Write(42);
        var reader = new SaveReader(writer.Written.ToArray()) { Version = 3 };
        Assert.Equal([5, 6], reader.Read<PlayerSquad>().players);
        Assert.Equal(42, reader.Read<int>());
    }

    /// <summary>Some figures have changed their meaning, so a running season starts counting them again.</summary>
    [Theory]
    [InlineData(19, 0)]
    [InlineData(Save.CurrentVersion, 150)]
    public void FiguresThatMeantSomethingElseBeginAnew(int version, int tackles)
    {
        var season = new StatContainer();
        season.ChangeStat(StatType.TacklesMade, 150);
        season.ChangeStat(StatType.Goal, 3);
        // Both cases read identical bytes and differ just in the version given to the reader. At
        // 19 the 150 tackles become 0, while the 3 goals survive.
        var back = new SaveReader(Written(season)) { Version = version }.Read<StatContainer>();
        Assert.Equal((tackles, 3), (back.GetStat(StatType.TacklesMade), back.GetStat(StatType.Goal)));
    }

    /// <summary>The tactical instructions of the saved sides keep their place in the file.</summary>
    [Fact]
    public void InstructionsStandWhereTheyAlwaysStood()
    {
        // Game.instance must be set before writing, since the empty CareerProgress written below
        // gets the instructions from the current game.
        foreach (var side in SidesOf(Game.instance = new Game()))
            Tell(side);
        byte[] file = Written(new CareerProgress());
        string written = Convert.ToHexString(file);
        Assert.Equal(1276, file.Length);
        foreach (string old in OldInstructions)
            Assert.Contains(old, written, StringComparison.Ordinal);

        // A fresh game holds none of the told values, so whatever is found below came from the
        // file. The result of Read is dropped because reading fills the sides of Game.instance.
        Game.instance = new Game();
        new SaveReader(file).Read<CareerProgress>();
        foreach (var side in SidesOf(Game.instance))
        {
            var inst = new cInstructions();
            Assert.Equal((1, 24, 25, 26, 27), (side.formationid, side.playmaker, side.targetman, side.plyrinst[2], side.playerRoles[3]));
            // Give carries the side's values into the instructions under partly different names:
            // workRate 12 arrives in workrateid and buildUpPlay 17 in attbuildupplay.
            side.Give(inst);
            Assert.Equal(
                (5, 12, 17, 18, 22),
                (
                    inst.attackingstyle.value,
                    inst.workrateid.value,
                    inst.attbuildupplay.value,
                    inst.captain.value,
                    inst.cornertakerleft.value
                )
            );
        }
        Game.instance = null;
    }

    /// <summary>Background threads read the players while there is no career yet, or another one is still open.</summary>
    [Fact]
    public void PlayersAreReadWithoutACareer()
    {
        Game.instance = null;
        // The trial must work with no game set, and must not leave one behind.
        SavedParts.TryOut();
        Assert.Null(Game.instance);
    }

    /// <summary>
    /// The first four bytes, low byte first, announce 2,147,483,647 entries, yet one byte follows.
    /// The reader must report damage with its own exception.
    /// </summary>
    [Fact]
    public void AListLongerThanTheFileIsDamage() =>
        Assert.Throws<SaveFileException>(() => new SaveReader([255, 255, 255, 127, 0]).Read<List<int>>());

    private static PlainInstructions[] SidesOf(Game game) => [game.g_tacticinfo, game.g_tacticaction, game.g_tm[0]];

    /// <summary>
    /// The numbers 1 to 27 are each used once, so a value that lands in the wrong field shows up as
    /// a wrong number.
    /// </summary>
    private static void Tell(PlainInstructions side)
    {
        (side.formationid, side.tacklingstyle, side.mentality, side.passingstyleid, side.attackingstyle) = (1, 2, 3, 4, 5);
        (side.tempoid, side.pressingid, side.width, side.backline, side.creativity, side.formationFluidity) = (6, 7, 8, 9, 10, 11);
        (side.workRate, side.timeWasting, side.attforwards, side.attmidfielders, side.attwingers, side.buildUpPlay) = (
            12,
            13,
            14,
            15,
            16,
            17
        );
        (side.captain, side.penaltytaker, side.deadballtakerleft, side.deadballtakerright) = (18, 19, 20, 21);
        (side.cornertakerleft, side.cornertakerright, side.playmaker, side.targetman) = (22, 23, 24, 25);
        side.counterattack = side.tightmarking = side.useplaymaker = side.sweeperKeeper = true;
        (side.plyrinst[2], side.playerRoles[3]) = (26, 27);
    }

    /// <summary>
    /// Each call uses a new writer, so the record starts at offset 0, which the tests that index
    /// into the bytes rely on.
    /// </summary>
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
        // Leftover bytes would mean that the reader takes fewer fields than the writer puts out,
        // which could go unnoticed in the values alone.
        Assert.True(reader.IsAtEnd);
        return back;
    }
}
