namespace Zor.World;

/// <summary>What belongs to concerns without rows of their own stands under their numbers, so that they can come and go from one game to the next.</summary>
/// <param name="typeOf">Says to which concern an entry belongs.</param>
/// <param name="layout">What is saved of each.</param>
/// <param name="makeOther">Takes what belongs to a concern that is gone: nobody needs it, but the next one begins only behind it.</param>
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
