namespace Zor.World.Tests;

/// <summary>Checks whether a career's statistics lie within the ranges that fans find realistic.</summary>
public sealed class WorldFigureTests
{
    [Theory]
    // One season may lie half a range outside, five may not, and good early years must not hide a figure that has collapsed.
    [InlineData(new double[] { 12 }, true)]
    [InlineData(new double[] { 8 }, false)]
    [InlineData(new double[] { 12, 12, 12, 12, 12 }, false)]
    [InlineData(new double[] { 60, 60, 60, 60, 60, 2, 2, 2, 2, 2 }, false)]
    public void FewSeasonsMayLieFurtherOutThanMany(double[] seasons, bool passes)
    {
        var figures = new WorldFigures();
        foreach (var (year, value) in seasons.Index())
        {
            figures.Note(WorldFigure.GreatBoys, 2024 + year, value - 1);
            figures.Note(WorldFigure.GreatBoys, 2024 + year, value + 1);
        }
        Assert.Equal(passes, !figures.FindFaults(PlainWorld.Start).Any());
    }
}
