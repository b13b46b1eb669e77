namespace Zor.World;

/// <summary>
/// Saves a list with one entry for each kind of concern. Each entry has the number of its concern, so that other versions of the game can
/// have more or fewer kinds.
/// </summary>
/// <param name="typeOf">Tells the kind of concern of an entry.</param>
/// <param name="layout">The layout of an entry.</param>
/// <param name="makeOther">
/// Creates an entry to read data of a concern that no longer exists. The data is dropped, but must be read to get to the next one.
/// </param>
internal sealed class ConcernsCodec<T>(Func<T, ConcernType> typeOf, SaveType<T> layout, Func<T> makeOther) : SaveCodec<T[]>
    where T : class
{
    public override void PrepareReading() => layout.PrepareReading();

    public override void Write(SaveWriter writer, T[] value)
    {
        writer.Write(value.Length);
        foreach (var entry in value)
        {
            writer.Write((int)typeOf(entry));
            layout.Write(writer, entry);
        }
    }

    public override T[] Read(SaveReader reader) => throw new NotSupportedException("Concerns are there before their levels are read.");

    public override void ReadInto(SaveReader reader, T[] target)
    {
        for (int left = reader.Read<int>(); left > 0; left--)
        {
            var type = (ConcernType)reader.Read<int>();
            layout.ReadInto(reader, Find(target, type) ?? makeOther());
        }
    }

    private T? Find(T[] entries, ConcernType type)
    {
        foreach (var entry in entries)
            if (typeOf(entry) == type)
                return entry;
        return null;
    }
}
