using System.Reflection;

namespace Zor.World;

/// <summary>Sends every message that the game knows, with matches, players and bids of the open career. It fills the inbox, so it belongs on a copy.</summary>
public static class MessageTrial
{
    /// <summary>Those that only write when something rare is so, or only move other messages about.</summary>
    private static readonly string[] silent =
    [
        nameof(MessageManager.CupFinalResult),
        nameof(MessageManager.IncomingPendingTransferReminder),
        nameof(MessageManager.WorldCupPointToProveNews),
    ];

    /// <summary>What writes each message.</summary>
    public static IReadOnlyList<MethodInfo> Operations { get; } =
        typeof(MessageManager).GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly);

    private static int Written => Game.LastUserClub!.messages.Count + Game.LastUserClub.newsMessages.Count;

    /// <returns>A line for each operation that failed or wrote nothing, and for each text with a gap.</returns>
    public static List<string> TestCreation()
    {
        List<string> findings = [];
        var samples = new MessageSamples();
        foreach (var operation in Operations)
        {
            // Inboxes are tidied while messages come in: only what has come counts.
            Game.LastUserClub!.messages.Clear();
            Game.LastUserClub.newsMessages.Clear();
            try
            {
                foreach (object?[] arguments in samples.CallsOf(operation))
                    operation.Invoke(null, arguments);
                if (Written == 0 && !silent.Contains(operation.Name))
                    findings.Add($"{operation.Name} did not create a message");
            }
            catch (Exception fault)
            {
                string kinds = string.Join(", ", operation.GetParameters().Select(parameter => parameter.ParameterType.Name));
                findings.Add($"{(fault.InnerException ?? fault).Message} function {operation.Name} with {kinds} not tested");
            }
            foreach (var message in Game.LastUserClub.messages.Concat(Game.LastUserClub.newsMessages))
            foreach (string text in new[] { message.title, message.Text }.Where(HasGap))
                findings.Add($"{operation.Name}: {text} contains placeholders");
        }
        return findings;
    }

    /// <summary>Writes one of them to the user, about matches, players and bids of his career.</summary>
    public static void Send(MethodInfo operation) =>
        operation.Invoke(null, BindingFlags.DoNotWrapExceptions, null, new MessageSamples().CallsOf(operation).First(), null);

    private static bool HasGap(string text) => text.AsSpan().ContainsAny('{', '}') || text.Contains("###", StringComparison.Ordinal);
}
