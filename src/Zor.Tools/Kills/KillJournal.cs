using Zor.Core;

namespace Zor.Tools;

/// <summary>
/// Reports to the tool that will kill this process: what was found, what is about to be stored, and what has been stored. A written line is
/// not lost when the process is killed.
/// </summary>
public sealed class KillJournal
{
    public const string Ready = "ready";

    /// <summary>Stands for the state of something that does not exist.</summary>
    public const string None = "none";

    public KillJournal() =>
        Logs.Written += (type, text, _) =>
        {
            if (type is LogType.Error or LogType.Exception or LogType.Assert)
                Complain(text);
        };

    public void Find(string thing, string state) => Write(KillLine.Found, thing, state);

    /// <param name="state">The state that the thing will have, or the beginning of it.</param>
    /// <param name="store">Stores the thing and returns its complete state.</param>
    public void Store(string thing, string state, Func<string> store)
    {
        Write(KillLine.Begun, thing, state);
        Write(KillLine.Stored, thing, store());
    }

    public void Store(string thing, string state, Action store) =>
        Store(
            thing,
            state,
            () =>
            {
                store();
                return state;
            }
        );

    /// <summary>Reports that the thing may be stored at any moment from now on.</summary>
    /// <param name="state">The beginning of the state that it will have.</param>
    public void Expect(string thing, string state) => Write(KillLine.Begun, thing, state);

    public void Complain(string fault) => Write(KillLine.Fault, fault.ReplaceLineEndings(" ").Replace('\t', ' '), "");

    private static void Write(KillLine kind, string thing, string state) => Console.WriteLine($"{kind}\t{thing}\t{state}");
}
