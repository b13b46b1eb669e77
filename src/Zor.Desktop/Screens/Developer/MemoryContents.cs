using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;
using Avalonia;
using Avalonia.Media.Imaging;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// Lists what takes the memory at one moment: every object that the career and the window refer to, and the pixels of pictures.
/// </summary>
public sealed class MemoryContents
{
    private const int MostSingle = 500;

    /// <summary>The bytes that the runtime adds to each object and each array.</summary>
    private const int HeadSize = 16;

    /// <summary>Smaller things are not worth a row of their own.</summary>
    private const long LeastSingle = 16 * MemoryValueConversion.OneKb;

    /// <summary>Types of the runtime. They refer to nearly everything, so the search stops at them.</summary>
    private static readonly Type[] foreign = [typeof(MemberInfo), typeof(Module), typeof(Assembly), typeof(Thread), typeof(Pointer)];

    private static readonly ConcurrentDictionary<Type, (long Size, FieldInfo[] Links)> layouts = [];

    /// <summary>Fields that the runtime does not let anybody read.</summary>
    private static readonly HashSet<FieldInfo> closed = [];

    private readonly Dictionary<string, (int Count, long Bytes)> classes = [];
    private readonly List<(string Name, long Bytes)> single = [];

    public IReadOnlyDictionary<string, (int Count, long Bytes)> Classes => classes;

    /// <summary>The largest single objects, the largest first.</summary>
    public IEnumerable<(string Name, long Bytes)> Largest => single.OrderByDescending(one => one.Bytes).Take(MostSingle);

    public static MemoryContents Take()
    {
        var contents = new MemoryContents();
        contents.Walk(Game.GetInstance(), Application.Current, Stage.Current, UI.Current);
        return contents;
    }

    private void Walk(params object?[] roots)
    {
        var seen = new HashSet<object>(ReferenceEqualityComparer.Instance);
        var open = new Stack<object>();
        foreach (object? root in roots)
            Meet(root);
        while (open.TryPop(out object? thing))
        {
            var type = thing.GetType();
            long size = SizeOf(thing, type);
            string name = NameOf(type);
            var (count, bytes) = classes.GetValueOrDefault(name);
            classes[name] = (count + 1, bytes + size);
            if (size >= LeastSingle)
                single.Add((Describe(thing, name), size));
            Follow(thing, type);
        }

        void Meet(object? thing)
        {
            if (thing != null && !Array.Exists(foreign, type => type.IsInstanceOfType(thing)) && seen.Add(thing))
                open.Push(thing);
        }

        // A struct in a field or a list is not counted as an object, but its fields may refer to some.
        void Follow(object thing, Type type)
        {
            if (thing is Array list)
            {
                var item = type.GetElementType()!;
                if (!item.IsValueType)
                    foreach (object? one in list)
                        Meet(one);
                else if (LayoutOf(item).Links.Length > 0)
                    foreach (object? one in list)
                        Follow(one!, item);
                return;
            }
            foreach (var link in LayoutOf(type).Links)
            {
                object? held = Read(link, thing);
                if (held != null && link.FieldType.IsValueType)
                    Follow(held, link.FieldType);
                else
                    Meet(held);
            }
        }
    }

    private static object? Read(FieldInfo link, object thing)
    {
        if (closed.Contains(link))
            return null;
        try
        {
            return link.GetValue(thing);
        }
        catch (FieldAccessException)
        {
            closed.Add(link);
            return null;
        }
    }

    private static long SizeOf(object thing, Type type) =>
        thing switch
        {
            string text => HeadSize + 2L * text.Length,
            Bitmap picture => HeadSize + PixelsOf(picture),
            SKBitmap { Handle: not 0 } pixels => HeadSize + pixels.ByteCount,
            Texture texture => HeadSize + texture.Bytes,
            Array list => HeadSize + list.LongLength * RuntimeHelpers.SizeOf(type.GetElementType()!.TypeHandle),
            _ => HeadSize + LayoutOf(type).Size,
        };

    private static string Describe(object thing, string name) =>
        thing switch
        {
            Bitmap picture when PixelsOf(picture) > 0 => $"{name} {picture.PixelSize.Width} × {picture.PixelSize.Height}",
            SKBitmap { Handle: not 0 } pixels => $"{name} {pixels.Width} × {pixels.Height}",
            Texture texture => $"{name} {texture.Width} × {texture.Height}",
            Array list => $"{name} of {list.Length}",
            _ => name,
        };

    /// <summary>The bytes of a picture's pixels. A disposed picture has none and throws an exception.</summary>
    private static long PixelsOf(Bitmap picture)
    {
        try
        {
            return 4L * picture.PixelSize.Width * picture.PixelSize.Height;
        }
        catch (ObjectDisposedException)
        {
            return 0;
        }
    }

    private static string NameOf(Type type) =>
        type.IsGenericType ? $"{type.Name.Split('`')[0]}<{string.Join(", ", type.GetGenericArguments().Select(NameOf))}>" : type.Name;

    /// <summary>The size of a type's fields, and those fields that can refer to other objects.</summary>
    private static (long Size, FieldInfo[] Links) LayoutOf(Type type) =>
        layouts.GetOrAdd(
            type,
            static type =>
            {
                var fields = new List<FieldInfo>();
                for (var owner = type; owner != null; owner = owner.BaseType)
                    fields.AddRange(
                        owner.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                    );
                fields.RemoveAll(field => field.FieldType.IsPointer || field.FieldType.IsByRefLike || field.FieldType.IsFunctionPointer);
                return (
                    fields.Sum(field => (long)RuntimeHelpers.SizeOf(field.FieldType.TypeHandle)),
                    [.. fields.Where(field => !field.FieldType.IsPrimitive && !field.FieldType.IsEnum && LeadsOn(field.FieldType, type))]
                );
            }
        );

    private static bool LeadsOn(Type held, Type holder) => !held.IsValueType || held != holder && LayoutOf(held).Links.Length > 0;
}
