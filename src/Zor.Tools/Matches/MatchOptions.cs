using System.ComponentModel;
using System.Globalization;
using ME;
using Spectre.Console;
using Spectre.Console.Cli;

namespace Zor.Tools;

/// <summary>The options for the matches to play.</summary>
public sealed class MatchOptions : VerbOptions
{
    private const string TestPlayers = "excellent",
        UsualBand = "72-82";

    [CommandOption("--seed <SEED>")]
    [Description("The match's seed; the first of them with -n")]
    [DefaultValue(1)]
    public int Seed { get; init; }

    [CommandOption("-n|--number <N>")]
    [Description("How many matches to play, on all cores")]
    [DefaultValue(1)]
    public int Number { get; init; }

    [CommandOption("--home <SIDE>")]
    [Description("A club of a new career by name or id, or excellent, good or terrible test players; excellent ones play a single match")]
    public string? HomeSide { get; init; }

    [CommandOption("--away <SIDE>")]
    [Description("The same for the away side")]
    public string? AwaySide { get; init; }

    [CommandOption("--band <RATINGS>")]
    [Description(
        "Draw pairs of clubs whose mean rating lies in a band, or near it if it has only a few; without sides, many matches are played by those of 72-82"
    )]
    public string? ClubBand { get; init; }

    [CommandOption("--gap <POINTS>")]
    [Description("By how much one club of a pair is better")]
    public int Gap { get; init; }

    [CommandOption("--rivals <PAIRS>")]
    [Description(
        "Draw so many pairs of clubs of one league, play each -n times as in a career, those that look odd thirty times, and name who plays another sport"
    )]
    public int Rivals { get; init; }

    [CommandOption("--season <CLUB>")]
    [Description(
        "Play all league matches of a user's club with the tactics that the game gives him, -n seasons of them, and say whether they look like everybody else's"
    )]
    public string? Season { get; init; }

    [CommandOption("--set <NAME=VALUE>")]
    [Description("A tuning value of the engine, such as SHOOT_WEIGHT=3000; can be repeated")]
    public string[] Set { get; init; } = [];

    [CommandOption("--sweep <NAME=VALUES>")]
    [Description(
        "Play the matches with each value of a tuning value, or of an instruction for the home side: mentality=1,3,5; several are tried in all combinations"
    )]
    public string[] Sweep { get; init; } = [];

    [CommandOption("--away-sweep <NAME=VALUES>")]
    [Description("The same with an instruction for the away side")]
    public string[] AwaySweep { get; init; } = [];

    [CommandOption("--board <NAMES>")]
    [Description(
        "Play the matches with each value of instructions of the tactics board, such as Tempo,Passing or all, and tell what it changes"
    )]
    public string? Board { get; init; }

    [CommandOption("--ways")]
    [Description(
        "Play the matches between each two of the ready-made ways to play, half of them at either's, more if the points look wrong, and tell what each is worth"
    )]
    public bool Ways { get; init; }

    [CommandOption("--tolerance <TIMES>")]
    [Description("How many times as wide as what football looks like the averages of clubs may lie")]
    [DefaultValue(1.0)]
    public double Tolerance { get; init; }

    [CommandOption("--home-set <NAME=VALUE>")]
    [Description("An instruction such as backline=3, or a ready-made way to play such as \"strategy=High Press\"; can be repeated")]
    public string[] HomeSet { get; init; } = [];

    [CommandOption("--away-set <NAME=VALUE>")]
    [Description("The same for the away side")]
    public string[] AwaySet { get; init; } = [];

    [CommandOption("--home-formation <ID>")]
    [Description("0 is 4-4-2, 1 is 4-3-3, 4 is 3-5-2, 12 is 4-2-3-1")]
    public byte? HomeFormation { get; init; }

    [CommandOption("--away-formation <ID>")]
    [Description("The same for the away side")]
    public byte? AwayFormation { get; init; }

    [CommandOption("--home-change <MINUTE:CHANGE>")]
    [Description("A change during the match, such as 30:mentality=5, 46:formationid=1 or 60:9=15 for a substitution; in the order of time")]
    public string[] HomeChange { get; init; } = [];

    [CommandOption("--away-change <MINUTE:CHANGE>")]
    [Description("The same for the away side")]
    public string[] AwayChange { get; init; } = [];

    [CommandOption("--managers")]
    [Description("Both sides have a manager, who substitutes and answers the score")]
    public bool Managers { get; init; }

    [CommandOption("--extra-time")]
    [Description("A level match goes to extra time")]
    public bool ExtraTime { get; init; }

    [CommandOption("--penalties")]
    [Description("A match that is still level goes to a shoot-out")]
    public bool Penalties { get; init; }

    [CommandOption("--force-penalties")]
    [Description("Every foul gives a penalty, and only how many are scored is compared")]
    public bool ForcePenalties { get; init; }

    [CommandOption("--step <SECONDS>")]
    [Description("By how much the moment shown moves in one update; the match must not depend on it")]
    [DefaultValue(1f)]
    public float Step { get; init; }

    [CommandOption("--reload")]
    [Description("Load every saved state again before the next is made; the match must not depend on it")]
    public bool Reload { get; init; }

    [CommandOption("--roll-back <STATES>")]
    [Description("After every so many states throw away what was made ahead and make it anew; the match must not depend on it")]
    public int RollBack { get; init; }

    [CommandOption("--clips <FILE>")]
    [Description("Another clip table than the engine's own")]
    public string? Clips { get; init; }

    [CommandOption("--trace <FILE>")]
    [Description("Write a line for every state")]
    public string? TraceFile { get; init; }

    [CommandOption("--json <FILE>")]
    [Description("Write the figures as JSON")]
    public string? Json { get; init; }

    public string Home => HomeSide ?? TestPlayers;

    public string Away => AwaySide ?? TestPlayers;

    /// <summary>
    /// The range of ratings from which clubs are drawn. Several matches are played between clubs unless other teams are given.
    /// </summary>
    public string? Band => ClubBand ?? (Number > 1 && HomeSide is null && AwaySide is null && !HasMeetings ? UsualBand : null);

    /// <summary>Whether certain clubs meet each other again and again.</summary>
    public bool HasMeetings => Rivals > 0 || Season is not null;

    /// <summary>Whether clubs of a career play, not the artificial test players.</summary>
    public bool HasClubs => HasMeetings || Band is not null || Skill(Home) is null && Skill(Away) is null;

    public (int Lowest, int Highest)? Ratings =>
        Band?.Split('-') is [var lowest, var highest]
        && int.TryParse(lowest, CultureInfo.InvariantCulture, out int from)
        && int.TryParse(highest, CultureInfo.InvariantCulture, out int to)
            ? (from, to)
            : null;

    public override ValidationResult Validate() =>
        Number < 1 ? ValidationResult.Error("-n must be at least 1")
        : Rivals < 0 ? ValidationResult.Error("--rivals must be at least 1")
        : HasMeetings && (ClubBand ?? HomeSide ?? AwaySide ?? Board) is not null
        || HasMeetings && (Ways || Sweep.Length + AwaySweep.Length > 0)
        || Rivals > 0 && Season is not null
            ? ValidationResult.Error("--rivals and --season choose the clubs themselves, and go with no comparison of tactics")
        : Band is not null && Ratings is null ? ValidationResult.Error("--band is a range of ratings such as 72-82")
        : !HasClubs && (Skill(Home) is null || Skill(Away) is null)
            ? ValidationResult.Error("--home and --away are two clubs, or each excellent, good or terrible")
        : !(Tolerance >= 1) ? ValidationResult.Error("--tolerance must be at least 1")
        : !(Step is >= 0.001f and <= 3600f) ? ValidationResult.Error("--step must lie between 0.001 and 3600 seconds")
        : TraceFile is not null && (Number > 1 || Sweep.Length + AwaySweep.Length > 0)
            ? ValidationResult.Error("--trace goes with one match")
        : ValidationResult.Success();

    public static mmTeamSkill? Skill(string name) =>
        Enum.TryParse(name, ignoreCase: true, out mmTeamSkill skill) && Enum.IsDefined(skill) ? skill : null;

    /// <summary>The command that repeats the match of a seed.</summary>
    public string CommandFor(int seed)
    {
        var command = new List<string> { HasMeetings ? $"match --seed {Seed} -n {Number}" : $"match --seed {seed}" };
        command.Add(
            Rivals > 0 ? $"--rivals {Rivals}"
            : Season is not null ? $"--season \"{Season}\""
            : Band is null ? $"--home \"{Home}\" --away \"{Away}\""
            : $"--band {Band} --gap {Gap}"
        );
        command.AddRange(Set.Select(set => $"--set {set}"));
        command.AddRange(HomeSet.Select(set => $"--home-set \"{set}\""));
        command.AddRange(AwaySet.Select(set => $"--away-set \"{set}\""));
        if (HomeFormation is { } home)
            command.Add($"--home-formation {home}");
        if (AwayFormation is { } away)
            command.Add($"--away-formation {away}");
        command.Add(string.Create(CultureInfo.InvariantCulture, $"--step {Step}"));
        command.AddRange(HomeChange.Select(change => $"--home-change {change}"));
        command.AddRange(AwayChange.Select(change => $"--away-change {change}"));
        if (Managers)
            command.Add("--managers");
        if (ExtraTime)
            command.Add("--extra-time");
        if (Penalties)
            command.Add("--penalties");
        if (ForcePenalties)
            command.Add("--force-penalties");
        if (Reload)
            command.Add("--reload");
        if (RollBack > 0)
            command.Add($"--roll-back {RollBack}");
        if (Clips is not null)
            command.Add($"--clips \"{Clips}\"");
        return string.Join(' ', command);
    }
}
