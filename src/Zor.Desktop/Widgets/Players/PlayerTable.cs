namespace Zor.Desktop;

/// <summary>A table of players that can be sorted. Unless other columns are given, it has those of a squad.</summary>
public class PlayerTable : Table<PlayerView>
{
    public PlayerTable()
        : this(PlayerColumns.Squad) { }

    public PlayerTable(IReadOnlyList<Column<PlayerView>> columns)
        : base(columns) => NoData.Title = Translation.GetText("no-players");

    /// <summary>Gives the present data of a player, when his row must be refreshed.</summary>
    public Func<int, PlayerView?> Read { get; set; } = _ => null;

    protected override PlayerRow MakeRow(ColumnLayout layout, IReadOnlyList<Column<PlayerView>> columns)
    {
        var row = new PlayerRow(layout, columns);
        row.Read = id =>
        {
            var fresh = Read(id);
            if (fresh != null && row.Item is { } old)
                Replace(old, fresh);
            return fresh;
        };
        return row;
    }
}
