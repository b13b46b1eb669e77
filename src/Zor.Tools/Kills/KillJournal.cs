using Zor.Core;

namespace Zor.Tools;

/// <summary>Tells whoever kills this process what it has found, what it is about to store and what is stored. A line that was written survives it.</summary>
public sealed class KillJournal
{
    public const string Ready = "ready";

    /// <summary>In place of the state of something that is not there.</summary>
    public const string None = "none";

    public KillJournal() =>
        Logs.Written += (type, text, _) =>
        {
            if (type is LogType.Error or LogType.Exception or LogType.Assert)
                Complain(text);
        };

    public void Find(string thing, string state) => Write(KillLine.Found, thing, state);

    /// <param name="state">What the thing is to be afterwards, or the beginning of that.</param>
    /// <param name="store">Returns the whole of it.</param>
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

    /// <summary>From now on the thing may be stored at any moment.</summary>
    /// <param name="state">With what its state begins then.</param>
    public void Expect(string thing, string state) => Write(KillLine.Begun, thing, state);

    public void Complain(string fault) => Write(KillLine.Fault, fault.ReplaceLineEndings(" ").Replace('\t', ' '), "");

    private static void Write(KillLine kind, string thing, string state) => Console.WriteLine($"{kind}\t{thing}\t{state}");
}
