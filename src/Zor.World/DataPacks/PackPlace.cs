namespace Zor.World;

/// <summary>Where in a pack something is wrong, as exactly as it is known.</summary>
/// <param name="Id">The id of the record in the row.</param>
/// <param name="Value">The value in the field.</param>
internal readonly record struct PackPlace(string File, string Table = "", int Row = 0, string Id = "", string Field = "", string Value = "")
{
    /// <param name="fault">The key of the text that says what is wrong.</param>
    public string Sentence(TextKey fault, params (string, string)[] words)
    {
        string number = Row.ToString(AppState.Culture),
            row = Row == 0 ? ""
            : Id == "" ? Translation.GetText("pack-row", ("Row", number))
            : Translation.GetText("pack-row-of", ("Row", number), ("ID", Id)),
            field = Value == "" ? Field : Translation.GetText("pack-field", ("Field", Field), ("Value", Value));
        return Translation.GetText(
            "pack-fault",
            ("Place", string.Join(", ", new[] { File, Table, row, field }.Where(part => part != ""))),
            ("Fault", Translation.GetText(fault, words))
        );
    }
}
