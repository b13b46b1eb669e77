using System.Linq.Expressions;
using System.Reflection;

namespace Zor.World;

/// <summary>Which values of a record a save holds, in the order in which they are written. That order is the format of the file.</summary>
/// <remarks>
/// When they are first needed, the rows are compiled into one method for writing and one for reading. That is fast enough for the million
/// values of a career.
/// </remarks>
internal sealed class SaveType<T> : SaveCodec<T>, ISaveRows
    where T : class
{
    private static readonly ParameterExpression Subject = Expression.Parameter(typeof(T), "record");
    private static readonly ParameterExpression Writer = Expression.Parameter(typeof(SaveWriter), "writer");
    private static readonly ParameterExpression Reader = Expression.Parameter(typeof(SaveReader), "reader");

    private readonly List<Expression> writes = [];
    private readonly List<Expression> reads = [];
    private readonly List<Expression> others = [];
    private readonly List<(Type Owner, string Field)> hidden = [];
    private readonly List<Action> preparations = [];
    private readonly Lazy<Action<SaveWriter, T>> write;
    private readonly Lazy<Action<SaveReader, T>> read;

    public SaveType()
    {
        write = new(() => Expression.Lambda<Action<SaveWriter, T>>(Body(writes), Writer, Subject).Compile());
        read = new(() => Expression.Lambda<Action<SaveReader, T>>(Body(reads), Reader, Subject).Compile());
    }

    /// <summary>Creates the record before it is read; by default with its constructor without arguments.</summary>
    public Func<T>? Made { get; init; }

    public override bool IsRecord => true;

    public Type Record => typeof(T);

    public IEnumerable<Expression> Values => writes.Concat(others);

    public IEnumerable<(Type Owner, string Field)> Hidden => hidden;

    public SaveType<T> Rows(params Expression<Func<T, object?>>[] fields) => Since(0, fields);

    /// <summary>Values that files before a certain version do not contain.</summary>
    public SaveType<T> Since(int version, params Expression<Func<T, object?>>[] fields)
    {
        foreach (var field in fields)
            Add(Place(field), version, typeof(void));
        return this;
    }

    /// <summary>
    /// Values that exist already when a career is read, and are filled instead of replaced. That keeps parts that the save does not
    /// contain, and avoids creating objects twice.
    /// </summary>
    public SaveType<T> Known(params Expression<Func<T, object?>>[] fields)
    {
        foreach (var field in fields)
            Add(Place(field), 0, typeof(void), isKept: true);
        return this;
    }

    /// <summary>A value that only older files contain. It is read but no longer written.</summary>
    /// <param name="heir">Stores the value where it belongs today. Without this it is dropped.</param>
    /// <param name="since">The first version that contained it.</param>
    public SaveType<T> Gone<TValue>(int version, Action<TValue>? heir = null, int since = 0) =>
        Row(
            (_, _) => { },
            (reader, _) =>
            {
                if (reader.Version >= since && reader.Version < version)
                {
                    var value = reader.Read<TValue>();
                    heir?.Invoke(value);
                }
            }
        );

    /// <summary>Numbers that have another size in the file than in memory.</summary>
    public SaveType<T> Stored<TNumber>(params Expression<Func<T, object?>>[] fields)
        where TNumber : struct
    {
        foreach (var field in fields)
            Add(Place(field), 0, typeof(TNumber));
        return this;
    }

    /// <summary>All numbers, flags and arrays of the record, in the order in which they are declared.</summary>
    public SaveType<T> Whole()
    {
        foreach (var member in typeof(T).GetMembers(BindingFlags.Public | BindingFlags.Instance))
        {
            if (
                member is PropertyInfo { CanWrite: true } or FieldInfo { IsInitOnly: false }
                && Expression.MakeMemberAccess(Subject, member) is { Type: { IsPrimitive: true } or { IsArray: true } } place
            )
                Add(place, 0, typeof(void));
        }
        return this;
    }

    /// <summary>Data that needs its own code for writing and reading.</summary>
    /// <param name="values">The values of the record that this code saves.</param>
    public SaveType<T> Row(Action<SaveWriter, T> writing, Action<SaveReader, T> reading, params Expression<Func<T, object?>>[] values)
    {
        writes.Add(Expression.Invoke(Expression.Constant(writing), Writer, Subject));
        reads.Add(Expression.Invoke(Expression.Constant(reading), Reader, Subject));
        return Forgets(values);
    }

    /// <summary>A text that may be missing; then the file contains a certain word instead.</summary>
    /// <param name="back">The text to use when that word is read.</param>
    public SaveType<T> Text(Expression<Func<T, string?>> field, string missing, string? back)
    {
        var place = Place(field);
        writes.Add(
            Expression.Call(Writer, nameof(SaveWriter.Write), [typeof(string)], Expression.Coalesce(place, Expression.Constant(missing)))
        );
        reads.Add(
            Expression.Assign(
                place,
                Expression.Call(
                    Reader,
                    nameof(SaveReader.ReadText),
                    [],
                    Expression.Constant(missing),
                    Expression.Constant(back, typeof(string))
                )
            )
        );
        return this;
    }

    /// <summary>A record that may be missing. A flag before it is true when it is.</summary>
    public SaveType<T> Optional<TPart>(Expression<Func<T, TPart?>> field, int version = 0)
        where TPart : class
    {
        var place = Place(field);
        writes.Add(Expression.Call(Writer, nameof(SaveWriter.WriteOptional), [typeof(TPart)], place));
        AddRead(version, Expression.Assign(place, Expression.Call(Reader, nameof(SaveReader.ReadOptional), [typeof(TPart)])));
        return this;
    }

    /// <summary>A record that has another layout here than elsewhere.</summary>
    public SaveType<T> Part<TPart>(Expression<Func<T, TPart>> field, SaveCodec<TPart> layout, int version = 0)
        where TPart : class
    {
        var (place, order) = (Place(field), Expression.Constant(layout));
        preparations.Add(layout.PrepareReading);
        writes.Add(Expression.Call(order, nameof(Write), [], Writer, place));
        AddRead(version, Expression.Call(order, nameof(ReadInto), [], Reader, place));
        return this;
    }

    /// <summary>
    /// Values that are left out of the save, since the game works them out again or does not need them. Each value of a record must be
    /// listed in a row or here.
    /// </summary>
    public SaveType<T> Forgets(params Expression<Func<T, object?>>[] values)
    {
        others.AddRange(values.Select(Place));
        return this;
    }

    /// <summary>The same for private fields, of the record or of a part of it.</summary>
    public SaveType<T> ForgetsHidden<TOwner>(params string[] fields)
    {
        hidden.AddRange(fields.Select(field => (typeof(TOwner), field)));
        return this;
    }

    public override void Write(SaveWriter writer, T value) => write.Value(writer, value);

    public override T Read(SaveReader reader)
    {
        var record = Made?.Invoke() ?? Activator.CreateInstance<T>();
        ReadInto(reader, record);
        return record;
    }

    public override void PrepareReading()
    {
        _ = read.Value;
        preparations.ForEach(prepare => prepare());
    }

    public override void ReadInto(SaveReader reader, T target) => read.Value(reader, target);

    /// <param name="width">The number type used in the file; void for the field's own type.</param>
    private void Add(Expression place, int version, Type width, bool isKept = false)
    {
        // Enumerations are saved as numbers. With a codec for each of them, the first load would take longer.
        var stored =
            width != typeof(void) ? width
            : place.Type.IsEnum ? typeof(int)
            : place.Type;
        var value = Converted(place, stored);
        writes.Add(
            Expression.Call(Writer, nameof(SaveWriter.WriteField), [stored], value, Expression.Constant($"{typeof(T).Name}: {place}"))
        );
        Expression reading =
            !isKept && CanBeSet(place)
                ? Expression.Assign(place, Converted(Expression.Call(Reader, nameof(SaveReader.Read), [stored]), place.Type))
                : Expression.Call(Reader, nameof(SaveReader.ReadInto), [stored], place);
        AddRead(version, reading);
    }

    private void AddRead(int version, Expression reading) =>
        reads.Add(
            version == 0
                ? reading
                : Expression.IfThen(
                    Expression.GreaterThanOrEqual(Expression.Property(Reader, nameof(SaveReader.Version)), Expression.Constant(version)),
                    reading
                )
        );

    private static Expression Converted(Expression value, Type type) => value.Type == type ? value : Expression.Convert(value, type);

    private static bool CanBeSet(Expression place) =>
        place is MemberExpression { Member: var member } && member is PropertyInfo { CanWrite: true } or FieldInfo { IsInitOnly: false };

    private static BlockExpression Body(List<Expression> rows) => Expression.Block(typeof(void), [.. rows, Expression.Empty()]);

    private static Expression Place(LambdaExpression field)
    {
        var body = field.Body is UnaryExpression { NodeType: ExpressionType.Convert } boxed ? boxed.Operand : field.Body;
        return new Rename(field.Parameters[0]).Visit(body);
    }

    /// <summary>Makes the expressions of all rows use the same variable for the record, so that they fit into one method.</summary>
    private sealed class Rename(ParameterExpression name) : ExpressionVisitor
    {
        protected override Expression VisitParameter(ParameterExpression node) => node == name ? Subject : node;
    }
}
