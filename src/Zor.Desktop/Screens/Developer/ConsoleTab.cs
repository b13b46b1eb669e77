using System.Globalization;
using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>A command line, for developers who type faster than they find a button.</summary>
public sealed class ConsoleTab : DeveloperTab
{
    private RichText answer = new();

    public override string Name => "Console";

    private IReadOnlyList<(string Name, string Arguments, string Description, Func<string[], string> Run)> Commands =>
        [
            ("get_player_id", "", "Copies the player ID for the currently open player", _ => CopyPlayer()),
            ("run_gc", "", "Runs garbage collection", _ => Collect()),
            ("add_cash", "<cash_amount>", "Adds cash to your balance", words => AddCash(Number(words, 1))),
            ("concerns_debug", "<player_id>", "Logs player concern calculations to the console", words => Concerns(Number(words, 1))),
            ("concerns_snapshot", "", "Writes the moods of all clubs into tables", _ => Snapshot()),
            ("goals", "<player_id> <num_matches>", "Number of goals player has scored", words => Goals(Number(words, 1), Number(words, 2))),
            ("help", "", "Shows a list of commands", _ => Help()),
        ];

    public override Control Draw()
    {
        var line = new TextBox { PlaceholderText = "help" };
        line.KeyDown += (_, e) =>
        {
            if (e.Key != Key.Enter)
                return;
            e.Handled = true;
            Hub.WhenFree(() =>
            {
                // A command that failed stays in the field, so that it can be corrected.
                if (Run(line.Text ?? ""))
                    line.Text = "";
            });
        };
        answer = new RichText { Foreground = Paint.T2 };
        return Pose.Box("Console", line, new ScrollViewer { Content = answer });
    }

    /// <summary>Runs every command whose name occurs in the line, in the order of the list.</summary>
    private bool Run(string line)
    {
        string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var asked = Commands.Where(command => line.Contains(command.Name, StringComparison.Ordinal)).ToList();
        if (asked.Count == 0)
        {
            answer.Text = $"There is no such command: {line}";
            return false;
        }
        try
        {
            answer.Text = string.Join('\n', asked.ConvertAll(command => command.Run(words)));
            return true;
        }
        catch (Exception fault) when (fault is FormatException or OverflowException or IOException or UnauthorizedAccessException)
        {
            answer.Text = fault.Message;
            return false;
        }
    }

    private static int Number(string[] words, int at) =>
        words.Length > at ? int.Parse(words[at], CultureInfo.InvariantCulture) : throw new FormatException("A number is missing.");

    private static string CopyPlayer()
    {
        if (PeopleTab.LastProfile is not { } id)
            return "No player's page has been opened.";
        $"{id}".CopyToClipboard();
        return $"{id} {World.Game.playerData(id).FullName}";
    }

    private static string Collect()
    {
        long before = GC.GetTotalMemory(false);
        ProgramTab.Collect(() => { });
        return $"{MemoryValueConversion.ToPrettySize(before)} were {MemoryValueConversion.ToPrettySize(GC.GetTotalMemory(false))} afterwards.";
    }

    private static string AddCash(int amount)
    {
        if (World.Game.CurrentUserClub is not { ClubID: not 0 } club)
            return "Nobody leads a club.";
        Game.IsChangedByDeveloper = true;
        club.Balance += amount;
        Hub.Frame.Refresh();
        return $"The club has {MonetaryHelpers.GetLongValueText((long)club.Balance, false)}.";
    }

    private static string Concerns(int id) =>
        !Game.g_PlayerData.TryGetValue(id, out var player) ? "No player has this number."
        : !player.HasClub ? $"{player.FullName} has no club, and nothing to worry about."
        : string.Join('\n', PlayerConcernsDebugger.LookAt(player).Select(line => $"{line.Type} {line}"));

    private static string Goals(int id, int matches) =>
        World.Game.CurrentUserClub is not { ClubID: not 0 } club ? "Nobody leads a club."
        : !Game.g_PlayerData.TryGetValue(id, out var player) ? "No player has this number."
        : $"{player.FullName}: {club.PerformanceManager.GoalsFromLastNAppearances(id, matches, false)} goals";

    private static string Snapshot()
    {
        string folder = "";
        Hub.Look(() => folder = ConcernsSnapshot.Write());
        return folder;
    }

    private string Help() => string.Join('\n', Commands.Select(command => $"{command.Name} {command.Arguments} - {command.Description}"));
}
