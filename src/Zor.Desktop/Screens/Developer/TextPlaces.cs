using System.Text.RegularExpressions;

namespace Zor.Desktop;

/// <summary>Says where in the game each text appears, and shows it there in its context.</summary>
public static partial class TextPlaces
{
    /// <summary>The beginnings of keys for commentary lines that are not in the tables of ball actions.</summary>
    private static readonly string[] otherCommentary = ["comm-", "foulc-", "offsidec-"];

    /// <summary>Every text of the game as its place, its key and the text itself.</summary>
    public static IEnumerable<string[]> All
    {
        get
        {
            var places = new Dictionary<string, string>();
            foreach (var template in Messages.MessageTemplatesList)
            {
                foreach (string key in template.TitleStrings.SelectMany(wording => wording.value))
                    places.TryAdd(key, $"Title: {template.TemplateID}");
                foreach (string key in template.TextStrings.SelectMany(wording => wording.value))
                    places.TryAdd(key, $"Message: {template.TemplateID}");
            }
            foreach (var table in cActionCommentary.All)
            foreach (string key in table.Spoken.SelectMany(line => line.keys).Concat(table.Written.Select(line => line.key)))
                places.TryAdd(key, $"Commentary: {table.Name}");
            return Translation.Keys.Select(key =>
                new[] { places.GetValueOrDefault(key) ?? OtherPlace(key), key, Translation.GetText(TextKey.Unchecked(key)) }
            );
        }
    }

    private static string OtherPlace(string key) =>
        Array.Exists(otherCommentary, start => key.StartsWith(start, StringComparison.Ordinal)) ? "Commentary" : "Window";

    /// <summary>The template of the messages that contain a sentence; null when it belongs to none.</summary>
    public static MessageTemplate? TemplateOf(string key) =>
        Messages.MessageTemplatesList.FirstOrDefault(template =>
            template.TextStrings.Concat(template.TitleStrings).Any(wording => wording.value.Contains(key))
        );

    /// <summary>A message with one of its sentences replaced and sample names filled in.</summary>
    public static string InContext(string key, string text)
    {
        string whole =
            Messages
                .MessageTemplatesList.SelectMany(template => template.TextStrings)
                .FirstOrDefault(wording => wording.value.Contains(key))
                ?.value.Aggregate("", (before, part) => $"{before}{(part == key ? text : Translation.GetText(TextKey.Unchecked(part)))}\n")
            ?? text;
        var names = Gap().Matches(whole).Select(gap => gap.Groups[1].Value).Distinct(StringComparer.OrdinalIgnoreCase);
        return Translation.TemplateReplace(whole, names.Select(name => KeyValuePair.Create(name, Sample(name))).ToArray());
    }

    [GeneratedRegex("{([^}:]+)")]
    private static partial Regex Gap();

    private static string Sample(string name)
    {
        var club = Game.clubData(Game.GetCurrentUserClubID());
        return Has("Player", "Goalkeeper", "Manager") ? club?.squad.playerData.FirstOrDefault()?.ShortName ?? "A. Player"
            : Has("Club", "Team", "Opponent") ? club?.Name ?? "The club"
            : Has("Competition", "League", "Cup") ? club?.League.Name ?? "The league"
            : Has("Date", "Month") ? TimeDateHelpers.FormatDayAndMonth(Game.GetInstance().CurrentDate)
            : Has("Number", "Length", "Days", "Position") ? "3"
            : Has("Value", "Amount", "Fee", "Cost", "Wage", "Prize") ? MonetaryHelpers.GetLongValueText(2_500_000, false)
            : $"[{name}]";

        bool Has(params string[] words) => Array.Exists(words, word => name.Contains(word, StringComparison.OrdinalIgnoreCase));
    }
}
