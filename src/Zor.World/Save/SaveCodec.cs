namespace Zor.World;

/// <summary>Writes and reads values of one type.</summary>
internal abstract class SaveCodec<T>
{
    public static SaveCodec<T> Default { get; } = (SaveCodec<T>)SaveCodecs.For(typeof(T));

    /// <summary>Whether the values are records, so that an existing record can be filled when reading.</summary>
    public virtual bool IsRecord => false;

    /// <summary>
    /// Compiles the methods that read such a value. Compiling takes longer than reading many values, so it is done ahead.
    /// </summary>
    public virtual void PrepareReading() { }

    public abstract void Write(SaveWriter writer, T value);

    public abstract T Read(SaveReader reader);

    /// <summary>Fills an existing object, for members that are never replaced.</summary>
    public virtual void ReadInto(SaveReader reader, T target) => throw new NotSupportedException($"A {typeof(T).Name} cannot be filled.");
}
