using System.ComponentModel;
using System.Diagnostics;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Plays a career through the real window by pointer and keyboard.</summary>
public sealed class BotVerb : Command<BotVerb.Options>
{
    /// <summary>Set for the process that holds the window.</summary>
    private const string Inside = "ZOR_BOT_WINDOW";

    /// <summary>What the system adds to the signal that ends a process.</summary>
    private const int KilledFrom = 128;

    public sealed class Options : CareerOptions
    {
        [CommandOption("--out <DIR>")]
        [Description("Folder for the report and a picture of each page")]
        [DefaultValue("artifacts/bot")]
        public string Out { get; init; } = "";

        [CommandOption("--size <SIZE>")]
        [Description("Size of the virtual screen that is used where there is no display")]
        [DefaultValue("1920x1080")]
        public string Size { get; init; } = "";

        [CommandOption("--watch <NUMBER>")]
        [Description("Watch one match of so many whole, and only the goals of the others; 0 for none")]
        [DefaultValue(10)]
        public int Watch { get; init; }

        [CommandOption("--reload <NUMBER>")]
        [Description("After so many matches leave the career and load it again; 0 for never")]
        public int Reload { get; init; }

        [CommandOption("--looks")]
        [Description("Open every page at every stop; the career must end as without it")]
        public bool Looks { get; init; }

        [CommandOption("--follow")]
        [Description("Press only what the guide of the first career points at, and end at the report of the first match")]
        public bool Follow { get; init; }

        [CommandOption("--stall <MILLISECONDS>")]
        [Description(
            "How long the window may stand still before it is a finding: 200 unless given, and 500 for a headless one, which also draws then"
        )]
        public int? Stall { get; init; }

        [CommandOption("--lose")]
        [Description("Lose every match, to be sacked and to look for another club")]
        public bool Lose { get; init; }

        [CommandOption("--win")]
        [Description("Win every match")]
        public bool Win { get; init; }

        [CommandOption("--load")]
        [Description("Go on with the career that was kept last in the folder of --data, and keep it at the end")]
        public bool Load { get; init; }

        [CommandOption("--hurry")]
        [Description("Work in the office once a month only, to get through years")]
        public bool Hurry { get; init; }

        [CommandOption("--titles")]
        [Description("Win every match of the national team")]
        public bool Titles { get; init; }

        [CommandOption("--headless")]
        [Description("Play in a window that no screen shows, which is faster")]
        public bool Headless { get; init; }

        [CommandOption("--no-gl")]
        [Description("Go without 3D")]
        public bool NoGl { get; init; }

        public override bool OpensData => Environment.GetEnvironmentVariable(Inside) != null;

        public BotPlan BotPlan =>
            new(Plan, Out, Watch, Looks, Reload, Stall ?? (Headless ? 500 : 200))
            {
                Continues = Load,
                Follows = Follow,
                Hurries = Hurry,
                WinsWithCountry = Titles,
            };
    }

    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        if (options.OpensData)
        {
            Game.debugForceResults =
                options.Lose ? Game.DebugForceResults.LOSE
                : options.Win ? Game.DebugForceResults.WIN
                : Game.DebugForceResults.OFF;
            return BotWindow.Run(options.BotPlan, options.Headless, !options.NoGl);
        }
        Directory.CreateDirectory(options.Out);
        bool needsScreen = !options.Headless && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"));
        using var screen = needsScreen ? new VirtualScreen(options.Size) : null;
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Zor.Tools.dll"), .. context.Arguments])
        {
            // The memory is looked after as in the game, or neither its size nor its pauses would be the player's.
            Environment =
            {
                [Inside] = "1",
                ["DOTNET_gcServer"] = "0",
                ["DOTNET_gcConcurrent"] = "1",
                // Nor would a page open as fast as for him if all of its code were made as good as can be before it runs.
                ["DOTNET_TieredCompilation"] = "1",
                // What brings the whole process down leaves no other trace.
                ["DOTNET_DbgEnableMiniDump"] = "1",
                ["DOTNET_EnableCrashReportOnly"] = "1",
                ["DOTNET_DbgMiniDumpName"] = Path.GetFullPath(Path.Combine(options.Out, "crash")),
            },
        };
        if (screen != null)
            start.Environment["DISPLAY"] = screen.Name;
        using var window = Process.Start(start)!;
        window.WaitForExit();
        if (window.ExitCode > KilledFrom)
            Console.WriteLine(
                $"FINDING the game was ended by signal {window.ExitCode - KilledFrom}; see {options.Out}/crash.crashreport.json"
            );
        return window.ExitCode;
    }
}
