namespace Zor.World;

/// <summary>The layouts of all records that a save holds.</summary>
internal static partial class SaveLayouts
{
    private static readonly Dictionary<Type, object> Layouts = [];

    /// <summary>
    /// The types that lists of mixed values can contain, by their names in the file. No other type can be created from a file.
    /// </summary>
    private static readonly Dictionary<string, Mixed> MixedKinds = new Mixed[]
    {
        new Mixed<bool>(),
        new Mixed<byte>(),
        new Mixed<short>(),
        new Mixed<int>(),
        new Mixed<long>(),
        new Mixed<float>(),
        new Mixed<double>(),
        new Mixed<string>(),
        new Mixed<DateTime>(),
        new Mixed<List<int>>(),
        new Mixed<List<short>>(),
        new Mixed<int[]>(),
        new Mixed<Fixture>(),
        new Mixed<FirstFixtureDetails>(),
        new Mixed<List<FirstFixtureDetails>>(),
    }.ToDictionary(kind => NameOf(kind.Type));

    static SaveLayouts()
    {
        AddGame();
        AddCalendar();
        AddClubs();
        AddPlayers();
        AddCompetitions();
        AddTransfers();
        AddSquad();
        AddConcerns();
        AddManagers();
        AddMessages();
        AddModes();
        AddProgress();
    }

    /// <summary>The layouts of all records.</summary>
    public static IEnumerable<ISaveRows> All => Layouts.Values.OfType<ISaveRows>().Concat(GameStages).Append(EventState);

    /// <summary>
    /// Compiles the methods that read all records. In the background that takes about as long as loading the shipped world, which has to be
    /// done anyway.
    /// </summary>
    public static void PrepareReading()
    {
        foreach (var rows in All)
            rows.PrepareReading();
    }

    public static object? Find(Type type) => Layouts.GetValueOrDefault(type);

    public static string NameOf(Type type) =>
        type.IsEnum ? nameof(Int32)
        : type.IsGenericType ? $"{type.Name} {string.Join(' ', type.GetGenericArguments().Select(NameOf))}"
        : type.Name;

    public static void WriteAny(SaveWriter writer, object value) => Kind(NameOf(value.GetType())).Write(writer, value);

    public static object ReadAny(SaveReader reader, string kind) => Kind(kind).Read(reader);

    private static Mixed Kind(string name) =>
        MixedKinds.GetValueOrDefault(name) ?? throw new SaveFileException($"Lists of mixed values hold no {name}.");

    private static SaveType<T> Record<T>()
        where T : class => Add(new SaveType<T>());

    private static SaveType<T> Record<T>(Func<T> made)
        where T : class => Add(new SaveType<T> { Made = made });

    private static SaveType<T> Add<T>(SaveType<T> layout)
        where T : class
    {
        Layouts.Add(typeof(T), layout);
        return layout;
    }

    private abstract class Mixed
    {
        public abstract Type Type { get; }

        public abstract void Write(SaveWriter writer, object value);

        public abstract object Read(SaveReader reader);
    }

    private sealed class Mixed<T> : Mixed
        where T : notnull
    {
        public override Type Type => typeof(T);

        /// <summary>Enumerations are saved as numbers.</summary>
        public override void Write(SaveWriter writer, object value) =>
            writer.Write(value is Enum ? (T)(object)Convert.ToInt32(value, CultureInfo.InvariantCulture) : (T)value);

        public override object Read(SaveReader reader) => reader.Read<T>();
    }
}
