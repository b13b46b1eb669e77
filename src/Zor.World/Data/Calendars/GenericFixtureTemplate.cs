using System.Text.Json;

namespace Zor.World;

/// <summary>The model season of a league: who meets whom on which day, with numbered slots in place of clubs.</summary>
public sealed class GenericFixtureTemplate
{
    public const string BaseFolder = "FixtureTemplates/Converted/Base/";
    public const string FutureFolder = "FixtureTemplates/Converted/Future/";

    /// <summary>How the file was made.</summary>
    public string About { get; set; } = "";

    public string Name { get; set; } = "";

    public string OriginalStartFixtureDate { get; set; } = "";

    public int AssociationID { get; set; }

    public int LeagueID { get; set; }

    public bool HasCrossConferences { get; set; }

    /// <summary>The matches, sorted by date.</summary>
    public List<GenericFixture> Fixtures { get; set; } = [];

    /// <summary>The template of that file name in the base folder, or null.</summary>
    public static GenericFixtureTemplate? Load(string name) =>
        Assets.Text(BaseFolder + name) is { } text ? JsonSerializer.Deserialize(text, CalendarJson.Readable.GenericFixtureTemplate) : null;

    public void Save(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, JsonSerializer.Serialize(this, CalendarJson.Readable.GenericFixtureTemplate) + "\n");
    }
}
