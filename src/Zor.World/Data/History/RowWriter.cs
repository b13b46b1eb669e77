using SQLite;
using SQLitePCL;

namespace Zor.World;

/// <summary>Adds rows to a table value by value, in the order of its columns after the id.</summary>
/// <remarks>
/// A save may have to store a hundred thousand rows. The database library's own way, which looks at every property of every row, takes four
/// times as long.
/// </remarks>
public sealed class RowWriter<TRec> : IDisposable
    where TRec : new()
{
    private readonly SQLiteConnection connection;
    private readonly sqlite3_stmt statement;

    /// <summary>
    /// What the columns of the last row hold. A column keeps its number or its text until another one is set, and most numbers are 0 many
    /// times in a row.
    /// </summary>
    private readonly int?[] numbers;
    private readonly string?[] texts;
    private int column;

    public RowWriter(SQLiteConnection connection)
    {
        this.connection = connection;
        var table = connection.GetMapping<TRec>();
        (numbers, texts) = (new int?[table.InsertColumns.Length], new string?[table.InsertColumns.Length]);
        string columns = string.Join(',', table.InsertColumns.Select(part => part.Name));
        string values = string.Join(',', table.InsertColumns.Select(_ => '?'));
        Check(raw.sqlite3_prepare_v2(connection.Handle, $"insert into {table.TableName}({columns}) values({values})", out statement));
    }

    public RowWriter<TRec> Add(int value)
    {
        ref var last = ref numbers[column++];
        if (last != value)
            Check(raw.sqlite3_bind_int(statement, column, value));
        last = value;
        return this;
    }

    public RowWriter<TRec> Add(string value)
    {
        ref string? last = ref texts[column++];
        if (last != value)
            Check(raw.sqlite3_bind_text(statement, column, value));
        last = value;
        return this;
    }

    public RowWriter<TRec> Add(DateTime value) => Add(value.ToString(SQLiteService.DateFormat, CultureInfo.InvariantCulture));

    /// <returns>The id of the row.</returns>
    public int End()
    {
        int result = raw.sqlite3_step(statement);
        raw.sqlite3_reset(statement);
        Check(result == raw.SQLITE_DONE ? raw.SQLITE_OK : result);
        column = 0;
        return (int)raw.sqlite3_last_insert_rowid(connection.Handle);
    }

    public void Dispose() => statement.Dispose();

    private void Check(int result)
    {
        if (result != raw.SQLITE_OK)
            throw SQLiteException.New((SQLite3.Result)result, raw.sqlite3_errmsg(connection.Handle).utf8_to_string());
    }
}
