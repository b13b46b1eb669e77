using System.ComponentModel;
using System.Diagnostics;
using Spectre.Console;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.Desktop;
using Zor.World;

namespace Zor.Tools;

/// <summary>Plays a career through the real window by pointer and keyboard.</summary>
public sealed class BotVerb : Command<BotVerb.Options>
{
    /// <summary>The exit code of a process that was ended by a signal is this number plus that of the signal.</summary>
    private const int KilledFrom = 128;

    /// <summary>When pressing at random, every second match is shown in full, and of the others only the goals.</summary>
    private const int WildWatch = 2;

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

        [CommandOption("--stall <MILLISECONDS>")]
        [Description(
            "How long the window may stand still before it is a finding: 150 unless given, and 500 for a headless one, which also draws then"
        )]
        public int? Stall { get; init; }

        [CommandOption("--memory <MB>")]
        [Description(
            "In the end leave the home page alone for half a minute; the game may hold so much memory of its own then. Linux only"
        )]
        public int? Memory { get; init; }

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

        [CommandOption("--wild")]
        [Description("Press keys and buttons at random, in a career and in its matches, on a virtual screen and in a folder of its own")]
        public bool Wild { get; init; }

        [CommandOption("--twice")]
        [Description(
            "Double-click everything but Continue, also what a player seldom presses, and tell what each second press changes, on a virtual screen"
        )]
        public bool Twice { get; init; }

        [CommandOption("--minutes <N>")]
        [Description("For how long with --wild")]
        [DefaultValue(5.0)]
        public double Minutes { get; init; }

        [CommandOption("--headless")]
        [Description("Play in a window that no screen shows, which is faster")]
        public bool Headless { get; init; }

        [CommandOption("--practice")]
        [Description("Play in the practice store, with its adverts and offers")]
        public bool Practice { get; init; }

        [CommandOption("--no-gl")]
        [Description("Go without 3D")]
        public bool NoGl { get; init; }

        /// <summary>Whether the bot also presses what ends the game, opens other programs or writes files.</summary>
        public bool PressesAll => Wild || Twice;

        public override bool OpensData => GameProcess.IsThis;

        public BotPlan BotPlan =>
            new(Plan, Path.GetFullPath(Out), Wild ? WildWatch : Watch, Looks, Reload, Stall ?? (Headless ? 500 : 150))
            {
                Wild = Wild ? TimeSpan.FromMinutes(Minutes) : TimeSpan.Zero,
                Twice = Twice,
                Continues = Load,
                Hurries = Hurry || Wild,
                WinsWithCountry = Titles,
                MostMemory = Memory,
            };

        public override ValidationResult Validate() =>
            Wild && (Load || Data != null)
                ? ValidationResult.Error("--wild plays a career of its own in a folder of its own, and takes neither --load nor --data")
            : Twice && Headless ? ValidationResult.Error("--twice needs a screen: only there do presses come as fast as they were made")
            : base.Validate();
    }

    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        if (options.OpensData)
        {
            Game.debugForceResults =
                options.Lose ? Game.DebugForceResults.LOSE
                : options.Win ? Game.DebugForceResults.WIN
                : Game.DebugForceResults.OFF;
            // Only a bot that loses on purpose is there to be sacked.
            ClubSacking.DisableUserSacking = InternationalJobController.DisableUserSacking = !options.Lose;
            Save.EnableSaveSnapshots = true;
            var plan = options.BotPlan;
            if (options.Practice)
                Settings.SetInt(PracticeMode.Setting, 1);
            // Files with names that are typed at random go there.
            if (options.PressesAll)
                Environment.CurrentDirectory = plan.Folder;
            return BotWindow.Run(plan, options.Headless, !options.NoGl);
        }
        Directory.CreateDirectory(options.Out);
        bool needsScreen = !options.Headless && (options.PressesAll || string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")));
        using var screen = needsScreen ? new VirtualScreen(options.Size) : null;
        var start = GameProcess.Of(context.Arguments);
        string crash = CrashReport.Keep(start, options.Out, "crash");
        if (screen != null)
            start.Environment["DISPLAY"] = screen.Name;
        if (options.PressesAll)
        {
            // The game offers to copy files to this folder, and no other program must open a window for it.
            start.Environment["HOME"] = Path.GetFullPath(options.Out);
            start.Environment["DBUS_SESSION_BUS_ADDRESS"] = "disabled:";
        }
        using var window = Process.Start(start)!;
        window.WaitForExit();
        if (window.ExitCode > KilledFrom)
        {
            Console.WriteLine($"FINDING the game was ended by signal {window.ExitCode - KilledFrom}; see {crash}");
            BotReport.PrintLastSteps(options.Out);
        }
        return window.ExitCode;
    }
}
