namespace Zor.Tools;

/// <summary>Measures how much work the window causes while the user only reads, or has paused a match.</summary>
public sealed class RestBench : IBench
{
    private static readonly (string Name, string Page)[] Rests = [("the home page at rest", "Home"), ("a paused match", "Match")];

    public IEnumerable<BenchLine> Run()
    {
        if (StartedGame.HasDisplay)
            return Rests.Select(rest => new BenchLine(rest.Name, StartedGame.LoadAtRest("--dev", "--page", rest.Page), 1, "% of a core"));
        Console.WriteLine("pages at rest: no display");
        return [];
    }
}
