using System.Text.RegularExpressions;

namespace Zor.Core;

/// <summary>Takes out of a text what nobody else need know: whoever sends his log on should not have to read it first.</summary>
public static partial class PrivateDetails
{
    private const string Home = "~";

    /// <summary>Null where the user has no folder that could be told from others.</summary>
    private static readonly Regex? ownHome = OwnHome(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile));

    /// <summary>Web addresses lose their login and all that follows a question mark; home folders lose their names.</summary>
    public static string Hide(string text)
    {
        if (text.Contains("://", StringComparison.Ordinal))
            text = Address().Replace(text, "${scheme}${place}");
        return AnyHome().Replace(ownHome?.Replace(text, Home) ?? text, Home);
    }

    private static Regex? OwnHome(string path)
    {
        path = path.TrimEnd('/', '\\');
        return path == "" || path.EndsWith(':')
            ? null
            : new Regex(
                $@"(?<![\w.~-]){Regex.Escape(path)}(?![\w.~-])",
                OperatingSystem.IsWindows() ? RegexOptions.IgnoreCase : RegexOptions.None
            );
    }

    [GeneratedRegex(
        @"(?<scheme>\b[a-z][a-z0-9+.-]*://)([^\s/]*@|[^\s/:]*:[^\s""'<>]*@)?(?<place>[^\s?#""'<>]*)([?#][^\s""'<>]*(?<![.,:;)]))?",
        RegexOptions.IgnoreCase
    )]
    private static partial Regex Address();

    /// <summary>The log of another machine, or what another user's program has said.</summary>
    [GeneratedRegex(@"(?<![\w.~-])(/home|/Users|[A-Z]:\\{1,2}Users)[/\\]{1,2}[^/\\\s""'<>|:,;)]+", RegexOptions.IgnoreCase)]
    private static partial Regex AnyHome();
}
