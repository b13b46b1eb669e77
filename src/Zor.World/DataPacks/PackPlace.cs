namespace Zor.World;

/// <summary>Where in a pack something is wrong, as exactly as it is known.</summary>
internal readonly record struct PackPlace(string File, string Table = "", int Row = 0, string Field = "")
{
    /// <param name="fault">The key of what is wrong.</param>
    public string Sentence(TextKey fault, params (string, string)[] words)
    {
        string row = Row == 0 ? "" : Translation.GetText("pack-row", ("Row", Row.ToString(AppState.Culture)));
        return Translation.GetText(
            "pack-fault",
            ("Place", string.Join(", ", new[] { File, Table, row, Field }.Where(part => part != ""))),
            ("Fault", Translation.GetText(fault, words))
        );
    }
}
