/*
 * Carries the events of matches out of a calendar and back into it. AllOf makes a record for each
 * fixture that has clubs, and Restore writes a record into the fixture at the same set and place.
 * The records take over the fixture's own lists without copying their entries.
 */
namespace Zor.World;

/// <summary>What happened in a match, as the game file keeps it.</summary>
[Pending("The history database: until it stores matches, the game file does.")]
internal sealed class SavedMatch
{
    /// <summary>The match's place in the calendar.</summary>
    public int Set { get; set; }

    public int Place { get; set; }

    public FixtureClub[] Sides { get; set; } = [];

    public List<Goal> Goals { get; set; } = [];

    public List<Assist> Assists { get; set; } = [];

    public List<GameEvent> Yellow { get; set; } = [];

    public List<GameEvent> Red { get; set; } = [];

    public List<Injury> Injuries { get; set; } = [];

    public List<Sub> Substitutions { get; set; } = [];

    public static List<SavedMatch> AllOf(FixtureSetList calendar)
    {
        List<SavedMatch> matches = [];
        // Set and place are indexes from 0: set 2, place 0 is the first fixture of the third set.
        // Fixtures without clubs are skipped but still use up their place.
        for (int set = 0; set < calendar.Count(); set++)
            for (int place = 0; place < calendar[set].Fixtures.Count; place++)
                if (calendar[set].Fixtures[place] is { fixtureClubs: { } sides } fixture)
                    matches.Add(Of(fixture, sides, set, place));
        return matches;
    }

    /// <summary>
    /// The calendar needs the same order as the one given to AllOf, or the events land in another
    /// match.
    /// </summary>
    public void Restore(FixtureSetList calendar)
    {
        var fixture = calendar[Set].Fixtures[Place];
        (fixture.fixtureClubs, fixture.goal, fixture.assist, fixture.yellow) = (Sides, Goals, Assists, Yellow);
        (fixture.red, fixture.injury, fixture.sub) = (Red, Injuries, Substitutions);
    }

    private static SavedMatch Of(Fixture fixture, FixtureClub[] sides, int set, int place) => new()
    {
        Set = set,
        Place = place,
        Sides = sides,
        Goals = fixture.goal,
        Assists = fixture.assist,
        Yellow = fixture.yellow,
        Red = fixture.red,
        Injuries = fixture.injury,
        Substitutions = fixture.sub,
    };
}
