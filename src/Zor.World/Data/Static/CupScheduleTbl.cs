using System.Text.RegularExpressions;
using SQLite;

namespace Zor.World;

/// <summary>The rounds of the domestic cups, each cup's in playing order.</summary>
public sealed partial class CupScheduleTbl(SQLiteConnection connection) : DataServiceTbl<CupScheduleRec>(connection)
{
    public List<CupScheduleRec> ReadForCup(int CupDataID) => Rows.Where(row => row.cupdataid == CupDataID).ToList();

    /// <summary>The name of a round from its text key, or from its number.</summary>
    public static string GetTranslatedRoundName(string untranslated)
    {
        // Older careers hold "2nd round" and "Semi-final" themselves.
        if (NumberInWords().Match(untranslated) is { Success: true } words)
            untranslated = words.Groups[1].Value;
        if (int.TryParse(untranslated, CultureInfo.InvariantCulture, out int number))
            return Translation.GetText(
                "round-number",
                ("Ordinal", Helpers.GetOrdinalString(number, false)),
                ("Number", number.ToString(AppState.Culture))
            );
        return Translation.GetText(TextKey.Unchecked(Translation.Has(untranslated) ? untranslated : untranslated.ToLowerInvariant()));
    }

    /// <summary>The rounds of a cup with their dates in the season that begins on a date.</summary>
    public List<RoundData> GetSchedule(int cupDataID, DateTime startDate)
    {
        int turns = 0;
        var rounds = new List<RoundData>();
        foreach (var row in ReadForCup(cupDataID))
        {
            var dates = new[] { row.weeknum, row.weeknum2 }
                .OfType<string>()
                .Select(date => Schedule.GetFutureYearDateWithSameDayOfWeek(TemplateDate.Parse(date), startDate))
                .ToList();
            rounds.Add(
                new RoundData
                {
                    CompetitionType = (byte)CompetitionType.Cup,
                    CompetitionID = cupDataID,
                    RoundName = row.roundname ?? row.roundnumber.ToString(CultureInfo.InvariantCulture),
                    Dates = dates,
                    TurnIndex = turns,
                }
            );
            turns += dates.Count;
        }
        return rounds;
    }

    [GeneratedRegex(@"^(\d+)(?:st|nd|rd|th) round$")]
    private static partial Regex NumberInWords();
}
