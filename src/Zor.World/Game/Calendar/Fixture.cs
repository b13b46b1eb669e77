using System.Diagnostics.CodeAnalysis;

namespace Zor.World;

/// <summary>A match, from its place in the calendar to its result.</summary>
public partial class Fixture
{
    /// <summary>Home and away: clubs, or countries for national teams; 0 while a side is not known.</summary>
    public short[] TeamIDs { get; set; } = new short[2];

    /// <summary>Home and away; missing until the match is prepared.</summary>
    public FixtureClub[]? fixtureClubs { get; set; }

    /// <summary>The kick-off. Once the match is in the calendar, only the calendar may move it.</summary>
    public DateTime Time { get; set; }

    /// <summary>The row in the history database, -1 until it is stored there.</summary>
    public int fixtureId { get; set; } = -1;

    public bool isPlayed
    {
        get;
        set
        {
            Index?.Leave(this);
            field = value;
            Index?.Join(this);
        }
    }

    public bool isTournament { get; set; }

    public bool isPlaceholder { get; set; }

    /// <summary>The number of the round within the competition.</summary>
    public int dateoffset { get; set; }

    public int countryid { get; set; }

    /// <summary>A value of <see cref="CompetitionType"/>.</summary>
    public int competitiontype { get; set; }

    public bool finalCompetitionFixture { get; set; }

    /// <summary>The league, cup or competition, as the type says.</summary>
    public int CompetitionID { get; set; }

    /// <summary>A value of <see cref="GameMode"/>.</summary>
    public int MatchType { get; set; }

    public bool InternationalFixturePlayedAndProcessed { get; set; }

    public int Group { get; set; }

    /// <summary>The text key of the stage.</summary>
    public string StageName { get; set; } = "";

    /// <summary>The first leg's goals of this match's away and home club; -1 where there was none.</summary>
    public sbyte[] leg1Score { get; set; } = [-1, -1];

    public bool IsSecondLeg => leg1Score[0] >= 0;

    public byte[] score { get; set; } = new byte[2];

    /// <summary>The shoot-out; -1 where there was none.</summary>
    public sbyte[] penalty { get; set; } = [-1, -1];

    public int stadiumid { get; set; }

    public int attendance { get; set; }

    [AllowNull]
    public List<Goal> goal
    {
        get => field ??= [];
        set;
    }

    [AllowNull]
    public List<Assist> assist
    {
        get => field ??= [];
        set;
    }

    [AllowNull]
    public List<GameEvent> yellow
    {
        get => field ??= [];
        set;
    }

    [AllowNull]
    public List<GameEvent> red
    {
        get => field ??= [];
        set;
    }

    [AllowNull]
    public List<Injury> injury
    {
        get => field ??= [];
        set;
    }

    [AllowNull]
    public List<Sub> sub
    {
        get => field ??= [];
        set;
    }

    /// <summary>The player of the match; 0 when none was chosen.</summary>
    public int manofmatch { get; set; }

    /// <summary>How strong a side each club fields, and how much it wants to win.</summary>
    public PreMatchPlan preMatchPlan => field ??= new();

    /// <summary>The index of the calendar in which the fixture stands.</summary>
    internal FixtureIndex? Index { get; set; }
}
