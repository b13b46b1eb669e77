using System.Text.RegularExpressions;
using Spectre.Console;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>The console program for people who work on the game.</summary>
public static class Program
{
    // The library's message names the expected .NET type, which does not help users.
    private static readonly Regex unfit = new("^Failed to convert '(.*)' to .*$");

    public static int Main(string[] args)
    {
        using var folder = new ToolFolder();
        var app = new CommandApp();
        app.Configure(config =>
        {
            AddVerbs(config);
            config.SetInterceptor(folder);
            config.SetExceptionHandler((fault, _) => Report(fault, args));
        });
        return args.Length == 0 ? Refuse("Name what to do.", args) : app.Run(args);
    }

    /// <summary>Registers the commands.</summary>
    private static void AddVerbs(IConfigurator config)
    {
        config.SetApplicationName("Zor.Tools");
        config.UseStrictParsing();
        config.AddCommand<KillVerb>("kill").WithDescription("Kill the game while it stores something and look whether anything is lost");
        config.AddCommand<BatchVerb>("batch").WithDescription("Work off a list of commands, several at a time");
        config.AddCommand<BenchVerb>("bench").WithDescription("Measure speed against its bounds");
        config.AddCommand<BotVerb>("bot").WithDescription("Play a career through the real window and list what goes wrong");
        config.AddCommand<CareerVerb>("career").WithDescription("Lead a club through seasons as a sensible user would");
        config
            .AddCommand<LeversVerb>("levers")
            .WithDescription("Play a club with and without each of its levers, and see whether they keep their word");
        config.AddCommand<IconVerb>("icon").WithDescription("Draw the icon of the program anew, after the mark has changed");
        config.AddCommand<ManagersVerb>("managers").WithDescription("List the managers of all clubs and those without one");
        config.AddCommand<MatchVerb>("match").WithDescription("Play matches of the engine and check them");
        config.AddCommand<MessagesVerb>("messages").WithDescription("Send every message of the game once and list those that fail");
        config
            .AddCommand<RemoteVerb>("remote")
            .WithDescription("List the values by which services could steer the game, and what they say");
        config.AddCommand<RngVerb>("rng").WithDescription("Print draws of the seeded generator");
        config.AddCommand<SimVerb>("sim").WithDescription("Play seasons of a new career and look for faults");
        config
            .AddCommand<TextsVerb>("texts")
            .WithDescription("Check that every text key in use has an English text, and the texts of all languages");
        config.AddCommand<ValidateVerb>("validate").WithDescription("Play a career and check its links every week");
        config.AddCommand<ScreensVerb>("screens").WithDescription("Draw the pages of the gallery and list their faults");
        config.AddBranch(
            "fixtures",
            fixtures =>
            {
                fixtures.SetDescription("Look at the leagues' model seasons and derive others from them");
                fixtures.AddCommand<FixtureDaysVerb>("days").WithDescription("List a league's match days");
                fixtures
                    .AddCommand<FixtureClashesVerb>("clashes")
                    .WithDescription("Compare all leagues with the dates of cups and continental competitions");
                fixtures.AddCommand<FixtureReadVerb>("read").WithDescription("Make a league's season from a text with days and clubs");
                fixtures.AddCommand<FixtureFewerVerb>("fewer").WithDescription("Write a league's season for fewer clubs");
                fixtures.AddCommand<FixtureBackVerb>("back").WithDescription("Write a league's season some weeks earlier");
                fixtures.AddCommand<FixtureFutureVerb>("future").WithDescription("Write a league's seasons for years to come");
            }
        );
        config.AddBranch(
            "world",
            world =>
            {
                world.SetDescription("Build and check the football world");
                world.AddCommand<WorldBuildVerb>("build").WithDescription("Make the built files from content/world");
                world.AddCommand<WorldCheckVerb>("check").WithDescription("Build a trial world and list its faults");
                world.AddCommand<WorldGuardVerb>("guard").WithDescription("Keep real names out of the world");
            }
        );
    }

    private static int Report(Exception fault, string[] args)
    {
        switch (fault)
        {
            // If the command's name is missing, the library reports this internal name.
            case CommandAppException when fault.Message.Contains("__default_command"):
                return Refuse("An option stands there without its value.", args);
            case CommandAppException:
                return Refuse(unfit.Replace(fault.Message, "'$1' is no number that fits here."), args);
            case WorldDataException or InvalidDataException:
                Console.Error.WriteLine(fault.Message);
                return ExitCodes.WrongUse;
            case DataFolderException or FolderInUseException:
                Console.Error.WriteLine(fault.Message);
                return ExitCodes.MachineLacks;
            default:
                Console.Error.WriteLine(fault);
                return ExitCodes.Findings;
        }
    }

    /// <summary>Prints one line about what is wrong with the command, and one about how to use it.</summary>
    private static int Refuse(string reason, string[] args)
    {
        Console.Error.WriteLine(reason.ReplaceLineEndings(" "));
        var usage = new CommandApp();
        bool known = true;
        usage.Configure(config =>
        {
            AddVerbs(config);
            config.ConfigureConsole(AnsiConsole.Create(new AnsiConsoleSettings { Out = new AnsiConsoleOutput(Console.Error) }));
            config.SetExceptionHandler(
                (_, _) =>
                {
                    known = false;
                    return ExitCodes.WrongUse;
                }
            );
        });
        if (args.Length > 0)
            usage.Run([args[0], "--help"]);
        if (args.Length == 0 || !known)
            usage.Run(["--help"]);
        return ExitCodes.WrongUse;
    }
}
