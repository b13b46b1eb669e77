using System.Text;

namespace Zor.Core;

/// <summary>
/// Text builders that are used again and again, so that texts written in every frame do not fill up the memory. Each thread has its own
/// builders, since several threads write texts at the same time.
/// </summary>
public static class StringBuilderHelper
{
    private const string NothingStarted =
        "Trying to peek when there's no string builder to grab, check the call stack and make sure you're calling start builder before appending text.";

    [ThreadStatic]
    private static Pool? pool;

    private static Pool Mine => pool ??= new Pool();

    /// <summary>The builder that appended text goes to; null when none is open.</summary>
    public static StringBuilder? builder => Mine.Open.TryPeek(out var top) ? top : null;

    public static StringBuilder GetStringBuilder() => Mine.Free.TryPop(out var free) ? free : new StringBuilder();

    public static void StartBuilder(string text)
    {
        Mine.Open.Push(GetStringBuilder());
        AppendToBuilder(text);
    }

    public static void AppendToBuilder(string text)
    {
        if (builder is { } open)
            open.Append(text);
        else
            Debug.LogError(NothingStarted);
    }

    public static string FinishBuilder()
    {
        if (Mine.Open.TryPop(out var open))
            return Finish(open);
        Debug.LogError(NothingStarted);
        return "";
    }

    /// <summary>The texts one after another.</summary>
    public static string MultiArgumentBuilder(params string[]? arguments)
    {
        if (arguments == null || arguments.Length == 0)
            return "";
        StartBuilder(arguments[0]);
        for (int i = 1; i < arguments.Length; i++)
            AppendToBuilder(arguments[i]);
        return FinishBuilder();
    }

    /// <summary>Opens a builder under a key, until it is finished. If one is already open there, it starts again.</summary>
    public static void StartMultiFrameBuilder(string key, string text)
    {
        if (Mine.Keyed.TryGetValue(key, out var open))
            open.Clear();
        else
            Mine.Keyed[key] = open = GetStringBuilder();
        open.Append(text);
    }

    public static void AppendMultiFrameBuilder(string key, string text)
    {
        if (Mine.Keyed.TryGetValue(key, out var open))
            open.Append(text);
    }

    public static void ReplaceMultiFrameBuilder(string key, string toReplace, string toReplaceWith)
    {
        if (Mine.Keyed.TryGetValue(key, out var open))
            open.Replace(toReplace, toReplaceWith);
    }

    public static string FinishMultiFrameBuilder(string key) => Mine.Keyed.Remove(key, out var open) ? Finish(open) : "";

    private static string Finish(StringBuilder open)
    {
        string text = open.ToString();
        open.Clear();
        Mine.Free.Push(open);
        return text;
    }

    private sealed class Pool
    {
        public readonly Stack<StringBuilder> Free = new();
        public readonly Stack<StringBuilder> Open = new();
        public readonly Dictionary<string, StringBuilder> Keyed = [];
    }
}
