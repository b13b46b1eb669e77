namespace Zor.World;

/// <summary>One wording of a title or a text: the keys of its lines.</summary>
public sealed class TextStringDictionary
{
    /// <summary>A name that helps the people who edit the file.</summary>
    public string key { get; set; } = "";

    public List<string> value { get; set; } = [];
}
