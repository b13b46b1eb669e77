using SQLite;

namespace Zor.World;

/// <summary>A round of a continental competition.</summary>
public sealed class ContinentalCompScheduleRec
{
    [PrimaryKey, AutoIncrement]
    public int Id { get; set; }

    public short compId { get; set; }

    /// <summary>Qualifiers, groupstage or knockout.</summary>
    public string compStage { get; set; } = "";

    public int numTeams { get; set; }

    public int groupSize { get; set; }

    public int legs { get; set; }

    public string? weekNum1 { get; set; }

    public string? weekNum2 { get; set; }

    public string? weekNum3 { get; set; }

    public string? weekNum4 { get; set; }

    public string? weekNum5 { get; set; }

    public string? weekNum6 { get; set; }

    /// <summary>A text key.</summary>
    public string? roundName { get; set; }

    public int numNewTeams { get; set; }

    /// <summary>The dates in the model season.</summary>
    public List<DateTime> BuildWeekList() =>
        new[] { weekNum1, weekNum2, weekNum3, weekNum4, weekNum5, weekNum6 }.OfType<string>().Select(TemplateDate.Parse).ToList();
}
