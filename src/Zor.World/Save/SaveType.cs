using System.Linq.Expressions;
using System.Reflection;

namespace Zor.World;

/// <summary>Which values of a record a save holds, in the order in which they are written. That order is the format of the file.</summary>
/// <remarks>The rows become one method for writing and one for reading when they are first needed, since a career has a million values.</remarks>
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

    /// <summary>Makes the record that is read; by default its constructor without arguments does.</summary>
    public Func<T>? Made { get; init; }

    public override bool IsRecord => true;

    public Type Record => typeof(T);

    public IEnumerable<Expression> Values => writes.Concat(others);

    public IEnumerable<(Type Owner, string Field)> Hidden => hidden;

    public SaveType<T> Rows(params Expression<Func<T, object?>>[] fields) => Since(0, fields);

    /// <summary>Rows that files of an earlier version do not hold.</summary>
    public SaveType<T> Since(int version, params Expression<Func<T, object?>>[] fields)
    {
        foreach (var field in fields)
            Add(Place(field), version, typeof(void));
        return this;
    }

    /// <summary>Values that are there already and are filled. Those that the world's own files have made keep what the save does not hold; others come with their owner, and a second one would be made to be thrown away.</summary>
    public SaveType<T> Known(params Expression<Func<T, object?>>[] fields)
    {
        foreach (var field in fields)
            Add(Place(field), 0, typeof(void), isKept: true);
        return this;
    }

    /// <summary>A value that only files before a version hold.</summary>
    /// <param name="heir">Gives it to the record in which it stands today; nobody needs it any more without one.</param>
    /// <param name="since">The first version that held it.</param>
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

    /// <summary>Numbers that take more or less room in the file than in memory.</summary>
    public SaveType<T> Stored<TNumber>(params Expression<Func<T, object?>>[] fields)
        where TNumber : struct
    {
        foreach (var field in fields)
            Add(Place(field), 0, typeof(TNumber));
        return this;
    }

    /// <summary>All numbers, flags and arrays of the record as it declares them, for records that only have to come back as they were.</summary>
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

    /// <summary>Something that is more than one value in one place.</summary>
    /// <param name="values">The values of the record that it takes care of.</param>
    public SaveType<T> Row(Action<SaveWriter, T> writing, Action<SaveReader, T> reading, params Expression<Func<T, object?>>[] values)
    {
        writes.Add(Expression.Invoke(Expression.Constant(writing), Writer, Subject));
        reads.Add(Expression.Invoke(Expression.Constant(reading), Reader, Subject));
        return Forgets(values);
    }

    /// <summary>A text that may be missing, which the file says with a word.</summary>
    /// <param name="back">What that word becomes when it is read.</param>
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

    /// <summary>A record that may be missing, after a mark that is true when it is.</summary>
    public SaveType<T> Optional<TPart>(Expression<Func<T, TPart?>> field, int version = 0)
        where TPart : class
    {
        var place = Place(field);
        writes.Add(Expression.Call(Writer, nameof(SaveWriter.WriteOptional), [typeof(TPart)], place));
        AddRead(version, Expression.Assign(place, Expression.Call(Reader, nameof(SaveReader.ReadOptional), [typeof(TPart)])));
        return this;
    }

    /// <summary>A record that has another order in this place than elsewhere.</summary>
    public SaveType<T> Part<TPart>(Expression<Func<T, TPart>> field, SaveCodec<TPart> layout, int version = 0)
        where TPart : class
    {
        var (place, order) = (Place(field), Expression.Constant(layout));
        preparations.Add(layout.PrepareReading);
        writes.Add(Expression.Call(order, nameof(Write), [], Writer, place));
        AddRead(version, Expression.Call(order, nameof(ReadInto), [], Reader, place));
        return this;
    }

    /// <summary>Values that these rows do not keep, since a career makes them anew or does without them. Each value of a record stands in a row or here.</summary>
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

    /// <param name="width">The type that stands in the file; void for the field's own.</param>
    private void Add(Expression place, int version, Type width, bool isKept = false)
    {
        // Enumerations would each need a codec of their own, and all of them are made while somebody waits.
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

    /// <summary>All rows speak of the same record.</summary>
    private sealed class Rename(ParameterExpression name) : ExpressionVisitor
    {
        protected override Expression VisitParameter(ParameterExpression node) => node == name ? Subject : node;
    }
}
