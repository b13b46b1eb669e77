using System.Text.RegularExpressions;

namespace Zor.Core;

/// <summary>Removes private details from a text, so that users can send their log without reading it first.</summary>
public static partial class PrivateDetails
{
    private const string Home = "~";

    /// <summary>Finds the user's home folder; null if he has none, or one that cannot be told from other folders.</summary>
    private static readonly Regex? ownHome = OwnHome(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile));

    /// <summary>Removes logins and everything after a question mark from web addresses, and the users' names from home folders.</summary>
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

    /// <summary>Finds home folders of any user, for logs from other machines and messages of other programs.</summary>
    [GeneratedRegex(@"(?<![\w.~-])(/home|/Users|[A-Z]:\\{1,2}Users)[/\\]{1,2}[^/\\\s""'<>|:,;)]+", RegexOptions.IgnoreCase)]
    private static partial Regex AnyHome();
}
