namespace Zor.World.Tests;

/// <summary>The page that opens when the calendar has stopped for several reasons.</summary>
[Collection(ProcessWide.Name)]
public sealed class GameLoopControllerTests : IDisposable
{
    private readonly PlainWorld world = new();
    private readonly List<int> screens = [];

    public GameLoopControllerTests()
    {
        var shell = new HeadlessShell();
        shell.ScreenChanged += screens.Add;
        Shell.Current = shell;
    }

    public void Dispose()
    {
        Shell.Current = new HeadlessShell();
        world.Dispose();
    }

    /// <summary>The most important page wins; of equal ones, the first.</summary>
    [Theory]
    [InlineData(new[] { 19, 36 }, 36)]
    [InlineData(new[] { 36, 19 }, 36)]
    [InlineData(new[] { 4, 9, 106 }, 9)]
    [InlineData(new[] { 26, 97, 34 }, 97)]
    [InlineData(new[] { 202, 98, 200 }, 98)]
    public void TheGreaterMatterIsShown(int[] asked, int shown)
    {
        var loop = GameLoopController.Instance;
        loop.Reset();
        foreach (int screen in asked)
            loop.PauseGameLoop(screen);
        Assert.True(loop.IsPaused);
        loop.ShowNextScreen();
        Assert.Equal(shown, Assert.Single(screens));
    }
}
