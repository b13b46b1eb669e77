namespace Zor.World.Tests;

/// <summary>Files that change the game's tuning.</summary>
[Collection(ProcessWide.Name)]
public sealed class TuningFileTests : IDisposable
{
    private readonly string? worldBefore = Assets.World;
    private readonly string folder = Directory.CreateTempSubdirectory("zor24-tuning-").FullName;

    public TuningFileTests() => Assets.World = folder;

    public void Dispose()
    {
        Assets.World = worldBefore;
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void ValuesGoByNameAndUnreadableOnesStay()
    {
        int capacity = FacilitiesConfig.YOUTH_CAPACITY_BASE_AMOUNT;
        var youth = FacilitiesConstants.CONST_FACILITY_TECH_TREES[Facility.YouthAcademy];
        var scouting = FacilitiesConstants.CONST_FACILITY_TECH_TREES[Facility.Scouting];
        var (levels, untouched) = (youth.Levels, scouting.Levels);
        Put("FacilitiesConfig", """{"SCOUTING_COACH_EFFECT":"many","CLUB_REVENUE_INCREASE":0.05,"YOUTH_CAPACITY_BASE_AMOUNT":8}""");
        Put("FacilitiesYouthConfig", """{"Levels":[{"Level":1,"Cost":7,"Benefits":{"15":2.5}}]}""");
        Put("FacilitiesScoutConfig", """{"Levels":[{"Level":1}]}""");
        try
        {
            DebugDataController.InitConfigData();
            Assert.Equal(
                (5, 0.05f, 8),
                (
                    FacilitiesConfig.SCOUTING_COACH_EFFECT,
                    FacilitiesConfig.CLUB_REVENUE_INCREASE,
                    FacilitiesConfig.YOUTH_CAPACITY_BASE_AMOUNT
                )
            );
            Assert.Equal((7, 2.5f), (youth.Levels[0].Cost, youth.Levels[0].Benefits[15]));
            // The file of the second facility is missing, so the fourth keeps its levels too.
            Assert.Same(untouched, scouting.Levels);
        }
        finally
        {
            (FacilitiesConfig.CLUB_REVENUE_INCREASE, FacilitiesConfig.YOUTH_CAPACITY_BASE_AMOUNT) = (0.025f, capacity);
            youth.Levels = levels;
        }
    }

    [Fact]
    public void WrittenLevelsOfFacilitiesAreReadAgain()
    {
        var trees = FacilitiesConstants.CONST_FACILITY_TECH_TREES;
        var before = trees.ToDictionary(tree => tree.Key, tree => tree.Value.Levels);
        var level = trees[Facility.Scouting].Levels[3];
        int cost = level.Cost;
        try
        {
            level.Cost = 123;
            DebugDataController.WriteFacilitiesData(Directory.CreateDirectory(Path.Combine(folder, "DataConfig")).FullName);
            level.Cost = cost;
            DebugDataController.SetFacilitiesData();
            Assert.Equal(123, trees[Facility.Scouting].Levels[3].Cost);
            Assert.All(
                trees,
                tree =>
                    Assert.Equal(
                        before[tree.Key].Select(known => known.Benefits.ToArray()),
                        tree.Value.Levels.Select(read => read.Benefits.ToArray())
                    )
            );
        }
        finally
        {
            level.Cost = cost;
            foreach (var (facility, levels) in before)
                trees[facility].Levels = levels;
        }
    }

    [Theory]
    [InlineData("12", 1, 12)]
    [InlineData("2.5", 1f, 2.5f)]
    [InlineData("true", false, true)]
    [InlineData("twelve", 1, null)]
    [InlineData("12", null, null)]
    [InlineData("12", new[] { 1 }, null)]
    public void ATextIsReadAsWhatStandsThere(string text, object? sample, object? expected) =>
        Assert.Equal(expected, DebugDataController.ParseValue(text, sample));

    private void Put(string name, string json)
    {
        Directory.CreateDirectory(Path.Combine(folder, "DataConfig"));
        File.WriteAllText(Path.Combine(folder, "DataConfig", name + ".json"), json);
    }
}
