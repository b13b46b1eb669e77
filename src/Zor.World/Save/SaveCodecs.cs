using System.Linq.Expressions;
using System.Runtime.InteropServices;

namespace Zor.World;

/// <summary>Knows the encoding of every type that a save can hold.</summary>
internal static class SaveCodecs
{
    private static readonly Dictionary<Type, Type> Collections = new()
    {
        [typeof(List<>)] = typeof(ListCodec<>),
        [typeof(Queue<>)] = typeof(QueueCodec<>),
        [typeof(FixedLengthQueue<>)] = typeof(FixedLengthQueueCodec<>),
        [typeof(HashSet<>)] = typeof(SetCodec<>),
        [typeof(Dictionary<,>)] = typeof(DictionaryCodec<,>),
        [typeof(OrderedDictionary<,>)] = typeof(OrderedDictionaryCodec<,>),
    };

    public static object For(Type type)
    {
        if (type == typeof(string))
            return new TextCodec();
        if (type == typeof(bool))
            return new FlagCodec();
        if (type == typeof(DateTime))
            return new DateCodec();
        if (type == typeof(object))
            return new AnyCodec();
        if (type.IsEnum)
            return Make(typeof(EnumCodec<>), type);
        if (type.IsPrimitive)
            return Make(typeof(PlainCodec<>), type);
        if (type.IsSZArray && type.GetElementType() is { IsPrimitive: true } number && number != typeof(bool))
            return Make(typeof(NumbersCodec<>), number);
        if (type.IsArray)
            return Make(
                type.GetArrayRank() switch
                {
                    1 => typeof(ArrayCodec<>),
                    2 => typeof(TableCodec<>),
                    _ => typeof(CubeCodec<>),
                },
                type.GetElementType()!
            );
        if (type.IsGenericType && Collections.TryGetValue(type.GetGenericTypeDefinition(), out var codec))
            return Make(codec, type.GetGenericArguments());
        return SaveLayouts.Find(type) ?? throw new NotSupportedException($"Saves know no layout for {type}.");
    }

    private static object Make(Type codec, params Type[] of) => Activator.CreateInstance(codec.MakeGenericType(of))!;

    private sealed class PlainCodec<T> : SaveCodec<T>
        where T : unmanaged
    {
        public override void Write(SaveWriter writer, T value) => writer.WritePlain(value);

        public override T Read(SaveReader reader) => reader.ReadPlain<T>();
    }

    private sealed class FlagCodec : SaveCodec<bool>
    {
        public override void Write(SaveWriter writer, bool value) => writer.WritePlain(value ? (byte)1 : (byte)0);

        public override bool Read(SaveReader reader) => reader.ReadPlain<byte>() != 0;
    }

    private sealed class TextCodec : SaveCodec<string>
    {
        public override void Write(SaveWriter writer, string value) => writer.WriteText(value);

        public override string Read(SaveReader reader) => reader.ReadText();
    }

    private sealed class DateCodec : SaveCodec<DateTime>
    {
        public override void Write(SaveWriter writer, DateTime value) => writer.WritePlain(value.Ticks);

        public override DateTime Read(SaveReader reader) => new(reader.ReadPlain<long>());
    }

    /// <summary>An enumeration. It always takes four bytes, whatever its own size is.</summary>
    private sealed class EnumCodec<T> : SaveCodec<T>
        where T : unmanaged, Enum
    {
        private static readonly Func<T, int> ToNumber = Converter<T, int>();
        private static readonly Func<int, T> FromNumber = Converter<int, T>();

        public override void Write(SaveWriter writer, T value) => writer.WritePlain(ToNumber(value));

        public override T Read(SaveReader reader) => FromNumber(reader.ReadPlain<int>());

        private static Func<TFrom, TTo> Converter<TFrom, TTo>()
        {
            var value = Expression.Parameter(typeof(TFrom));
            return Expression.Lambda<Func<TFrom, TTo>>(Expression.Convert(value, typeof(TTo)), value).Compile();
        }
    }

    /// <summary>Entries of lists with mixed types. The type of each is written before it.</summary>
    private sealed class AnyCodec : SaveCodec<object>
    {
        public override void Write(SaveWriter writer, object value)
        {
            writer.WriteText(SaveLayouts.NameOf(value.GetType()));
            SaveLayouts.WriteAny(writer, value);
        }

        public override object Read(SaveReader reader) => SaveLayouts.ReadAny(reader, reader.ReadText());
    }

    private abstract class SequenceCodec<TList, T> : SaveCodec<TList>
        where TList : IEnumerable<T>
    {
        public sealed override void Write(SaveWriter writer, TList value)
        {
            writer.WritePlain(value.Count());
            foreach (var entry in value)
                writer.WriteField(entry, typeof(T).Name);
        }

        public sealed override TList Read(SaveReader reader)
        {
            int count = reader.ReadCount();
            var list = New(count);
            for (int i = 0; i < count; i++)
                Add(list, i, reader.Read<T>());
            return list;
        }

        public override void ReadInto(SaveReader reader, TList target)
        {
            int count = reader.ReadCount();
            Clear(target, count);
            for (int i = 0; i < count; i++)
                Add(target, i, reader.Read<T>());
        }

        protected abstract TList New(int count);

        protected abstract void Add(TList list, int place, T entry);

        /// <param name="count">How many entries will be read next.</param>
        protected abstract void Clear(TList list, int count);
    }

    private sealed class ListCodec<T> : SequenceCodec<List<T>, T>
    {
        protected override List<T> New(int count) => new(count);

        protected override void Add(List<T> list, int place, T entry) => list.Add(entry);

        protected override void Clear(List<T> list, int count)
        {
            list.Clear();
            if (list.Capacity < count)
                list.Capacity = count;
        }
    }

    private sealed class ArrayCodec<T> : SequenceCodec<T[], T>
    {
        protected override T[] New(int count) => new T[count];

        protected override void Add(T[] list, int place, T entry) => list[place] = entry;

        protected override void Clear(T[] list, int count) => Array.Clear(list);
    }

    /// <summary>An array of numbers. It is copied to the file in one piece, which is fast: players have a million numbers.</summary>
    private sealed class NumbersCodec<T> : SaveCodec<T[]>
        where T : unmanaged
    {
        public override void Write(SaveWriter writer, T[] value)
        {
            writer.WritePlain(value.Length);
            writer.WriteBytes(MemoryMarshal.AsBytes(value.AsSpan()));
        }

        public override T[] Read(SaveReader reader)
        {
            var numbers = new T[reader.ReadCount()];
            reader.ReadBytes(MemoryMarshal.AsBytes(numbers.AsSpan()));
            return numbers;
        }

        public override void ReadInto(SaveReader reader, T[] target)
        {
            int count = reader.ReadCount();
            reader.ReadBytes(MemoryMarshal.AsBytes(target.AsSpan(0, count)));
            Array.Clear(target, count, target.Length - count);
        }
    }

    private sealed class QueueCodec<T> : SequenceCodec<Queue<T>, T>
    {
        protected override Queue<T> New(int count) => new(count);

        protected override void Add(Queue<T> list, int place, T entry) => list.Enqueue(entry);

        protected override void Clear(Queue<T> list, int count) => list.Clear();
    }

    /// <summary>
    /// A queue with a fixed length. Only its owner knows that length, so an existing queue is always filled and none is created.
    /// </summary>
    private sealed class FixedLengthQueueCodec<T> : SequenceCodec<FixedLengthQueue<T>, T>
    {
        protected override FixedLengthQueue<T> New(int count) =>
            throw new NotSupportedException("Queues with a limit belong to their owners.");

        protected override void Add(FixedLengthQueue<T> list, int place, T entry) => list.Enqueue(entry);

        protected override void Clear(FixedLengthQueue<T> list, int count) => list.Clear();
    }

    private sealed class SetCodec<T> : SequenceCodec<HashSet<T>, T>
    {
        protected override HashSet<T> New(int count) => new(count);

        protected override void Add(HashSet<T> list, int place, T entry) => list.Add(entry);

        protected override void Clear(HashSet<T> list, int count) => list.Clear();
    }

    private abstract class LookupCodec<TLookup, TKey, T> : SaveCodec<TLookup>
        where TLookup : IDictionary<TKey, T>, new()
        where TKey : notnull
    {
        public sealed override void Write(SaveWriter writer, TLookup value)
        {
            writer.WritePlain(value.Count);
            foreach (var (key, entry) in value)
            {
                writer.Write(key);
                writer.WriteField(entry, typeof(T).Name);
            }
        }

        public sealed override TLookup Read(SaveReader reader)
        {
            var lookup = new TLookup();
            ReadInto(reader, lookup);
            return lookup;
        }

        public sealed override void ReadInto(SaveReader reader, TLookup target)
        {
            var known = SaveCodec<T>.Default.IsRecord && target.Count > 0 ? target.ToDictionary() : null;
            target.Clear();
            int count = reader.ReadCount();
            MakeRoom(target, count);
            for (int left = count; left > 0; left--)
            {
                var key = reader.Read<TKey>();
                if (known != null && known.TryGetValue(key, out var entry))
                    reader.ReadInto(entry);
                else
                    entry = reader.Read<T>();
                target.Add(key, entry);
            }
        }

        protected abstract void MakeRoom(TLookup lookup, int count);
    }

    private sealed class DictionaryCodec<TKey, T> : LookupCodec<Dictionary<TKey, T>, TKey, T>
        where TKey : notnull
    {
        protected override void MakeRoom(Dictionary<TKey, T> lookup, int count) => lookup.EnsureCapacity(count);
    }

    private sealed class OrderedDictionaryCodec<TKey, T> : LookupCodec<OrderedDictionary<TKey, T>, TKey, T>
        where TKey : notnull
    {
        protected override void MakeRoom(OrderedDictionary<TKey, T> lookup, int count) => lookup.EnsureCapacity(count);
    }

    private sealed class TableCodec<T> : SaveCodec<T[,]>
    {
        public override void Write(SaveWriter writer, T[,] value)
        {
            writer.WritePlain(value.GetLength(0));
            writer.WritePlain(value.GetLength(1));
            foreach (var entry in value)
                writer.WriteField(entry, typeof(T).Name);
        }

        public override T[,] Read(SaveReader reader)
        {
            var table = new T[reader.ReadCount(), reader.ReadCount()];
            for (int i = 0; i < table.GetLength(0); i++)
            for (int j = 0; j < table.GetLength(1); j++)
                table[i, j] = reader.Read<T>();
            return table;
        }
    }

    private sealed class CubeCodec<T> : SaveCodec<T[,,]>
    {
        public override void Write(SaveWriter writer, T[,,] value)
        {
            for (int side = 0; side < value.Rank; side++)
                writer.WritePlain(value.GetLength(side));
            foreach (var entry in value)
                writer.WriteField(entry, typeof(T).Name);
        }

        public override T[,,] Read(SaveReader reader)
        {
            var cube = new T[reader.ReadCount(), reader.ReadCount(), reader.ReadCount()];
            for (int i = 0; i < cube.GetLength(0); i++)
            for (int j = 0; j < cube.GetLength(1); j++)
            for (int k = 0; k < cube.GetLength(2); k++)
                cube[i, j, k] = reader.Read<T>();
            return cube;
        }
    }
}
