namespace Zor.World;

/// <summary>How values of one type stand in a save.</summary>
internal abstract class SaveCodec<T>
{
    public static SaveCodec<T> Default { get; } = (SaveCodec<T>)SaveCodecs.For(typeof(T));

    /// <summary>Whether values are records, which can be read into one that is there already.</summary>
    public virtual bool IsRecord => false;

    /// <summary>Makes the methods that read such a value, which takes longer than reading many of them.</summary>
    public virtual void PrepareReading() { }

    public abstract void Write(SaveWriter writer, T value);

    public abstract T Read(SaveReader reader);

    /// <summary>For members that their record keeps for life.</summary>
    public virtual void ReadInto(SaveReader reader, T target) => throw new NotSupportedException($"A {typeof(T).Name} cannot be filled.");
}
