using Avalonia.Logging;
using Zor.Core;

namespace Zor.Tools;

/// <summary>
/// Collects the faults of pages, each of them once for a page. They come from the log, the toolkit and the checks of the page itself.
/// </summary>
public sealed class Findings : ILogSink
{
    private readonly List<string> all = [];

    /// <summary>The page that is being checked.</summary>
    public string Place { get; set; } = "start";

    public int Count => all.Count;

    public IReadOnlyList<string> All => all;

    public void Add(string fault) => AddFound($"{Place}: {fault}");

    /// <summary>Adds a fault that another process has found; its text includes the page.</summary>
    public void AddFound(string entry)
    {
        if (!all.Contains(entry))
            all.Add(entry);
    }

    public void Hear(LogType type, string text, string stack)
    {
        if (type is LogType.Error or LogType.Exception or LogType.Assert)
            Add($"{text}{(stack == "" ? "" : " " + FirstOwnLine(stack))}");
    }

    public bool IsEnabled(LogEventLevel level, string area) =>
        level >= (area == LogArea.Binding ? LogEventLevel.Warning : LogEventLevel.Error);

    public void Log(LogEventLevel level, string area, object? source, string messageTemplate) =>
        Log(level, area, source, messageTemplate, []);

    public void Log(LogEventLevel level, string area, object? source, string messageTemplate, params object?[] propertyValues)
    {
        if (!IsEnabled(level, area))
            return;
        int value = 0;
        string text = System.Text.RegularExpressions.Regex.Replace(
            messageTemplate,
            @"\{[^}]*\}",
            hole => value < propertyValues.Length ? propertyValues[value++]?.ToString() ?? "nothing" : hole.Value
        );
        Add($"{area}: {text} ({source?.GetType().Name})");
    }

    private static string FirstOwnLine(string stack) =>
        stack
            .Split('\n')
            .Select(line => line.Trim())
            .FirstOrDefault(line => line.StartsWith("at Zor.", StringComparison.Ordinal) && !line.Contains("Zor.Core.Debug"))
        ?? "at an unknown place";
}
