using ME;
using Zor.World;

namespace Zor.Tools;

/// <summary>Creates the match for each seed, by the options of the command line.</summary>
public sealed class MatchSource
{
    private readonly MatchOptions options;
    private readonly IClipTable clips;
    private readonly CareerSides? sides;
    private readonly Action<MatchInput>? change;

    private MatchSource(MatchOptions options, IClipTable clips, CareerSides? sides, Action<MatchInput>? change, Meetings? meetings = null)
    {
        Meetings = meetings;
        this.options = options;
        this.clips = clips;
        this.sides = sides;
        this.change = change;
    }

    /// <summary>Who meets whom, where certain clubs play each other again and again.</summary>
    public Meetings? Meetings { get; }

    /// <returns>Null when the options are wrong; the faults say why.</returns>
    public static MatchSource? Create(MatchOptions options, List<string> faults)
    {
        var sides = options.HasClubs ? new CareerSides(options.Season) : null;
        var clips = ReadClips(options, faults);
        if (clips is null)
            return null;
        if (options.Season is { } name && sides!.Find(name) is null)
        {
            faults.Add($"There is no club {name}.");
            return null;
        }
        var source = new MatchSource(options, clips, sides, null, options.HasMeetings ? Meetings.Create(options, sides!) : null);
        if (sides is not null && source.Clubs(options.Seed) is null)
        {
            faults.Add(
                options.Band is null
                    ? $"There is no club {(sides.Find(options.Home) is null ? options.Home : options.Away)}."
                    : $"No two clubs of {options.Band} are {options.Gap} points apart."
            );
            return null;
        }
        return source;
    }

    /// <summary>The same matches with one change in each.</summary>
    public MatchSource With(Action<MatchInput> change) => new(options, clips, sides, change);

    /// <summary>0 when the home club of a seed's match is the better one, else 1.</summary>
    public int BetterSide(int seed) => Clubs(seed) is var (home, away) && home.AverageRating < away.AverageRating ? 1 : 0;

    /// <summary>By how much one club of a seed's match is better than the other.</summary>
    public int Gap(int seed) => Clubs(seed) is var (home, away) ? Math.Abs(home.AverageRating - away.AverageRating) : 0;

    /// <summary>How many clubs play the matches of some seeds, and how good they are.</summary>
    public string Field(IEnumerable<int> seeds)
    {
        var clubs = seeds.Select(Clubs).OfType<(Club Home, Club Away)>().SelectMany(pair => new[] { pair.Home, pair.Away }).ToHashSet();
        return $"{clubs.Count} clubs, rated {clubs.Min(club => club.AverageRating)} to {clubs.Max(club => club.AverageRating)}";
    }

    public MatchInput Create(int seed, List<string> faults)
    {
        var setup = MatchSettings.CreateSetup(options.Set, faults);
        var input = Clubs(seed) is var (home, away)
            ? sides!.Create(home, away, seed, setup, clips)
            : TestMatch.Create(seed, clips, MatchOptions.Skill(options.Home)!.Value, MatchOptions.Skill(options.Away)!.Value, setup);
        input.fixture.extraTime = options.ExtraTime;
        input.fixture.penalties = options.Penalties;
        MatchSettings.Instruct(input.fixture.home, input.formations, options.HomeFormation, options.HomeSet, faults);
        MatchSettings.Instruct(input.fixture.away, input.formations, options.AwayFormation, options.AwaySet, faults);
        if (!options.HasMeetings && (options.Managers || options.HasClubs))
            input.manager = new PlainManager(input);
        change?.Invoke(input);
        faults.AddRange(input.FindFaults());
        return input;
    }

    private (Club Home, Club Away)? Clubs(int seed) =>
        sides is null ? null
        : Meetings is not null ? Meetings.Clubs(seed)
        : options.Ratings is var (lowest, highest) ? sides.Draw(lowest, highest, options.Gap, seed)
        : sides.Find(options.Home) is { } home && sides.Find(options.Away) is { } away ? (home, away)
        : null;

    private static IClipTable? ReadClips(MatchOptions options, List<string> faults)
    {
        if (options.Clips is null)
            return ClipTable.BuiltIn;
        if (File.Exists(options.Clips))
            return ClipTable.Read(File.ReadAllBytes(options.Clips), faults);
        faults.Add($"There is no clip table {options.Clips}.");
        return null;
    }
}
