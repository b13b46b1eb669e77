using System.Text.Json.Serialization;

namespace Zor.World;

/// <summary>A match of a fixture template: a day of the model season and the slots of the two clubs.</summary>
public sealed class GenericFixture
{
    public string Date { get; set; } = "";

    /// <summary>The slot of the home club, from 0.</summary>
    public int TeamOneOrdinal { get; set; }

    public int TeamTwoOrdinal { get; set; }

    /// <summary>Only in a league with conferences.</summary>
    public string? TeamOneConference { get; set; }

    public string? TeamTwoConference { get; set; }

    [JsonIgnore]
    public DateTime Day => TemplateDate.Parse(Date);
}
