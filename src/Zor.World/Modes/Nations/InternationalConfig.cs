using System.Text.Json;

namespace Zor.World;

/// <summary>When a tournament of national teams is held, where, and on which of its days each round is played.</summary>
public sealed class InternationalConfig
{
    public const string Folder = "FixtureTemplates/International/";

    public const int YearsBetweenEditions = 4;
    public const int NumDaysBeforeMatchSquadLock = 7;
    public const int NumDaysBeforeOnInternationalDuty = 1;
    public const int SuspensionMatches = 1;
    public const int NumYellowCardsForSuspension = 2;
    public const int SquadSelectionDeadlineHour = 9;

    public const string GroupStage = "group-stage";
    public const string ThirdPlace = "knockout-page-third-place-playoff";
    public const string Final = "final";

    public InternationalConfig() { }

    /// <summary>Reads the plan of a tournament from a file. The data stays null when the game comes without it.</summary>
    public InternationalConfig(string source)
    {
        if (Assets.Text(Folder + source) is { } text)
            Data = JsonSerializer.Deserialize(text, CalendarJson.Readable.Root);
    }

    public Root? Data { get; set; }

    /// <summary>The whole file.</summary>
    public sealed class Root
    {
        public List<Host> Hosts { get; set; } = [];

        public List<Turn> Turns { get; set; } = [];

        public Config Config { get; set; } = new();
    }

    /// <summary>An edition whose host is known.</summary>
    public sealed class Host
    {
        public int Year { get; set; }

        public short AssociationID { get; set; }
    }

    /// <summary>The matches of one day.</summary>
    public sealed class Turn
    {
        public int TurnID { get; set; }

        /// <summary>Days after the opening day.</summary>
        public int DayOfTournament { get; set; }

        /// <summary>A text key.</summary>
        public string Stage { get; set; } = "";

        public List<GroupFixture> GroupFixtures { get; set; } = [];

        /// <summary>How many matches a turn of the knockout has.</summary>
        public int? Fixtures { get; set; }
    }

    /// <summary>A match between two places of a group.</summary>
    public sealed class GroupFixture
    {
        public int TeamOneOrdinal { get; set; }

        public int TeamTwoOrdinal { get; set; }

        public int Group { get; set; }
    }

    /// <summary>The rules by which editions are dated and hosts found.</summary>
    public sealed class Config
    {
        public int StartMonth { get; set; }

        public int TargetStartDay { get; set; }

        public string TargetStartDayOfWeek { get; set; } = "";

        public List<int> ValidYears { get; set; } = [];

        /// <summary>One of them is drawn for an edition without a known host.</summary>
        public List<short> PossibleHostAssociations { get; set; } = [];
    }
}
