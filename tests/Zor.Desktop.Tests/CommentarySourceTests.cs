namespace Zor.Desktop.Tests;

public sealed class CommentarySourceTests
{
    private const string Source = """
        public static partial class cMakeCommentary
        {
            public static readonly cEditCommentary[] Goal = Read<goalFlags>(
                "goalc-",
                ###
                OffPost: HSW-0
                Dived !Touched: HSW-1 HSW-2
                    HSW-3
                always: HSW-4
                ###
            );
        }

        """;

    [Theory]
    [InlineData("goalc-HSW-2", "Fast", "Dived !Touched: HSW-1\nFast: HSW-2\nDived !Touched: HSW-3\nalways: HSW-4")]
    [InlineData("goalc-HSW-4", "OFF", "Dived !Touched: HSW-1 HSW-2\n    HSW-3\nOFF: HSW-4")]
    [InlineData("goalc-HSW-1", "Dived !Touched", "Dived !Touched: HSW-1 HSW-2\n    HSW-3\nalways: HSW-4")]
    [InlineData("savec-HSW-2", "Fast", "Dived !Touched: HSW-1 HSW-2\n    HSW-3\nalways: HSW-4")]
    public void OnlyTheRowOfTheLineChanges(string key, string condition, string rows)
    {
        string source = Source.Replace("###", "\"\"\"");
        string before = source[..source.IndexOf("        Dived", StringComparison.Ordinal)],
            after = source[source.LastIndexOf("        \"\"\"", StringComparison.Ordinal)..];

        string changed = CommentarySource.Change(source, key, condition);

        Assert.Equal($"{before}{string.Concat(rows.Split('\n').Select(row => $"        {row}\n"))}{after}", changed);
    }

    [Fact]
    public void ALineObeysItsConditionAtOnce()
    {
        var table = new CommentaryTable("Save", typeof(saveFlags), [new(0, 0, "a"), new((int)saveFlags.Dive, (int)saveFlags.Dive, "b")]);
        Assert.Equal(["a"], Said(0));

        table.Change(table.Find("b")!.Value with { flags = 0 });

        Assert.Equal("!Dive", table.Write(table.Find("b")!.Value));
        Assert.Equal(["a", "b"], Said(0));
        Assert.Equal(["a"], Said((int)saveFlags.Dive));

        IEnumerable<string> Said(int action) => table.Spoken.Where(row => row.Matches(action)).SelectMany(row => row.keys);
    }
}
