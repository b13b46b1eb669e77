using System.Runtime.CompilerServices;

namespace Zor.World;

/// <summary>What the rules share: collecting findings about the records of one file.</summary>
public abstract class Rule(string file) : IWorldRule
{
    private readonly List<WorldFinding> findings = [];

    public IEnumerable<WorldFinding> Check(Game game)
    {
        findings.Clear();
        Test(game);
        return [.. findings];
    }

    protected abstract void Test(Game game);

    /// <summary>Reports the record unless the condition holds.</summary>
    protected void Expect(bool holds, string record, [InterpolatedStringHandlerArgument(nameof(holds))] Fault fault)
    {
        if (!holds)
            findings.Add(new(file, record, fault.ToString()));
    }

    protected static string Of(Club club) => $"club {club.ID} ({club.Name})";

    protected static string Of(LeagueData league) => $"league {league.Id} ({league.Name})";

    protected static string Of(PlayerData player) => $"player {player.Id} ({player.Name})";

    /// <summary>Puts the text together only when there is something to report: rules look at tens of thousands of players.</summary>
    [InterpolatedStringHandler]
    protected readonly ref struct Fault
    {
        private readonly System.Text.StringBuilder? text;

        public Fault(int literals, int holes, bool holds, out bool wanted)
        {
            wanted = !holds;
            text = wanted ? new() : null;
        }

        public void AppendLiteral(string literal) => text!.Append(literal);

        public void AppendFormatted<T>(T value, string? format = null) =>
            text!.Append(
                value is IFormattable number
                    ? number.ToString(format, System.Globalization.CultureInfo.InvariantCulture)
                    : value?.ToString()
            );

        public override string ToString() => text?.ToString() ?? "";
    }
}
