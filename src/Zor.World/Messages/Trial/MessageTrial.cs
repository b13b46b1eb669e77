using System.Reflection;

namespace Zor.World;

/// <summary>
/// Sends every kind of message, with matches, players and bids of the open career. This fills the inbox, so use it on a copy of the career.
/// </summary>
public static class MessageTrial
{
    /// <summary>Methods that only send a message in rare situations.</summary>
    private static readonly string[] silent =
    [
        nameof(MessageManager.CupFinalResult),
        nameof(MessageManager.IncomingPendingTransferReminder),
        nameof(MessageManager.WorldCupPointToProveNews),
    ];

    /// <summary>The methods that write the messages.</summary>
    public static IReadOnlyList<MethodInfo> Operations { get; } =
        typeof(MessageManager).GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly);

    private static int Written => Game.LastUserClub!.messages.Count + Game.LastUserClub.newsMessages.Count;

    /// <returns>A line for each method that failed or wrote nothing, and for each text with an unfilled placeholder.</returns>
    public static List<string> TestCreation()
    {
        List<string> findings = [];
        var samples = new MessageSamples();
        foreach (var operation in Operations)
        {
            // The messages are removed before each test, so that only new ones are counted.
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

    /// <summary>Sends one message to the user, with values from his career.</summary>
    public static void Send(MethodInfo operation) =>
        operation.Invoke(null, BindingFlags.DoNotWrapExceptions, null, new MessageSamples().CallsOf(operation).First(), null);

    private static bool HasGap(string text) => text.AsSpan().ContainsAny('{', '}') || text.Contains("###", StringComparison.Ordinal);
}
