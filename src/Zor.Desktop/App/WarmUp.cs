using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Runtime;
using System.Runtime.CompilerServices;
using System.Text.Json;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>
/// Has the game's code compiled, and the toolkit's with it, while the player still looks at the title page. Otherwise every page would make
/// him wait for its own part of it when he opens it first.
/// </summary>
public static class WarmUp
{
    /// <summary>In the order in which the player needs them: what every page is made of, the pages, and what stands behind them.</summary>
    private static readonly Assembly[] Parts =
    [
        typeof(Avalonia.Controls.Button).Assembly,
        typeof(Avalonia.Visual).Assembly,
        typeof(Avalonia.Themes.Fluent.FluentTheme).Assembly,
        typeof(Avalonia.OpenGL.GlInterface).Assembly,
        typeof(WarmUp).Assembly,
        typeof(Game).Assembly,
        typeof(ME.cMatch).Assembly,
        typeof(Debug).Assembly,
    ];

    private static readonly Func<Control>[] FirstParts =
    [
        () => new ScrollViewer { Content = new TextBlock { Text = "-" } },
        () => new TextBox { Text = "-" },
        () => new TopPanel(),
        FirstDialog,
    ];

    /// <summary>Milliseconds in which a press is answered at the latest, and from one look whether it is to the next.</summary>
    private const int Answer = 500,
        Look = 10;

    private static long stillUntil;

    /// <summary>Missing where this start reads and writes none.</summary>
    private static StartList? list;

    /// <summary>Has another core compile what the last start needed, ahead of the one that is on its way to the title page. The data folder must be the game's own by now.</summary>
    public static void Hurry()
    {
        var last = new StartList(DataFolder.PathOf(UserData.StartProfile));
        if (!last.Take())
            return;
        list = last;
        ProfileOptimization.SetProfileRoot(DataFolder.Root);
        ProfileOptimization.StartProfile(UserData.StartProfile);
    }

    /// <summary>What the player presses first comes first, alone: the window would wait for whoever compiles beside it.</summary>
    public static void Start()
    {
        if (Stage.Current is { } stage)
        {
            TryOut(stage);
            foreach (
                var sign in (RoutedEvent[])[InputElement.PointerPressedEvent, InputElement.PointerReleasedEvent, InputElement.KeyDownEvent]
            )
                stage.AddHandler(sign, KeepStill, RoutingStrategies.Tunnel);
        }
        Dispatcher.UIThread.Post(() => Core.Background.Run(CompileAll), DispatcherPriority.ContextIdle);
    }

    /// <summary>Until the answer is on the screen. Whoever presses one thing after the other would else wait for the compiler at each.</summary>
    private static void KeepStill(object? sender, RoutedEventArgs e)
    {
        Volatile.Write(ref stillUntil, Environment.TickCount64 + Answer);
        Dispatcher.UIThread.Post(() => Volatile.Write(ref stillUntil, 0), DispatcherPriority.ContextIdle);
    }

    /// <summary>Takes six seconds of a core, shared among threads that leave half of the machine to the window.</summary>
    private static void CompileAll()
    {
        // The list ends here, and is stored.
        ProfileOptimization.StartProfile(null);
        list?.Keep();
        // Sounds are calculated when they are first heard: these with the first press.
        _ = Core.Background.Run(() => _ = (Clips.ButtonOnclick, Clips.ModalShow));
        // Most players go on with their career first.
        Save.PrepareLoading();
        foreach (var share in Shares(Math.Max(1, Environment.ProcessorCount / 2)))
            new Thread(() => Compile(share)) { IsBackground = true, Name = "Warm-up" }.Start();
        // How accounts are written is worked out when the first one is.
        _ = Core.Background.Run(() => JsonSerializer.SerializeToUtf8Bytes(new UserDataContainer()));
    }

    /// <summary>
    /// Much of what a first dialog waits for has no name by which it could be compiled. So the parts of the one that every new player meets
    /// are laid out once where nobody sees them, one at a time between his presses.
    /// </summary>
    private static void TryOut(Stage stage)
    {
        var place = new Panel { Opacity = 0, IsHitTestVisible = false };
        stage.Children.Insert(0, place);
        foreach (var make in FirstParts)
            Dispatcher.UIThread.Post(
                () =>
                {
                    place.Children.Clear();
                    place.Children.Add(make());
                    stage.UpdateLayout();
                },
                DispatcherPriority.ContextIdle
            );
        Dispatcher.UIThread.Post(() => stage.Children.Remove(place), DispatcherPriority.ContextIdle);
    }

    private static Panel FirstDialog()
    {
        var dialog = Layouts.Create("Modals/UsernameModal");
        return new Panel
        {
            Children =
            {
                new Dimming { Top = dialog },
                dialog,
            },
        };
    }

    /// <summary>For whoever has nothing else to do meanwhile.</summary>
    public static void CompileNow(params Assembly[] parts) => Compile(parts.SelectMany(PiecesOf).GetEnumerator());

    private static IList<IEnumerator<Piece>> Shares(int number) =>
        Partitioner.Create(Parts.SelectMany(PiecesOf), EnumerablePartitionerOptions.NoBuffering).GetPartitions(number);

    // The game runs without it as well.
    private static void Compile(IEnumerator<Piece> pieces)
    {
        try
        {
            while (pieces.MoveNext())
            {
                while (Environment.TickCount64 < Volatile.Read(ref stillUntil))
                    Thread.Sleep(Look);
                pieces.Current.Compile();
            }
        }
        catch (Exception fault)
        {
            Debug.LogWarning(fault);
        }
    }

    /// <summary>Read from the tables of the file itself: the runtime's objects for sixty thousand methods would stay in memory.</summary>
    private static IEnumerable<Piece> PiecesOf(Assembly part)
    {
        var tables = TablesOf(part);
        var module = part.ManifestModule.ModuleHandle;
        foreach (var type in tables.TypeDefinitions.Select(tables.GetTypeDefinition))
        foreach (var handle in type.GetMethods())
        {
            var method = tables.GetMethodDefinition(handle);
            // What delegates and foreign libraries run is not the game's code.
            if (method.RelativeVirtualAddress != 0 && method.ImplAttributes == MethodImplAttributes.IL)
                yield return new(module, handle, type.GetGenericParameters().Count + method.GetGenericParameters().Count);
        }
        // Lists and queries are compiled anew for each kind of value that they hold. The libraries bring theirs.
        if (!part.GetName().Name!.StartsWith("Zor.", StringComparison.Ordinal))
            yield break;
        for (int row = 1; row <= tables.GetTableRowCount(TableIndex.MethodSpec); row++)
            yield return new(module, MetadataTokens.MethodSpecificationHandle(row));
        foreach (var handle in tables.MemberReferences)
            if (
                tables.GetMemberReference(handle) is { Parent.Kind: HandleKind.TypeSpecification } member
                && member.GetKind() == MemberReferenceKind.Method
            )
                yield return new(module, handle);
    }

    private static unsafe MetadataReader TablesOf(Assembly part) =>
        part.TryGetRawMetadata(out byte* tables, out int length)
            ? new MetadataReader(tables, length)
            : throw new InvalidOperationException($"{part} was loaded without its tables");

    /// <summary>A method in the tables of its file.</summary>
    /// <param name="Open">How many types its code leaves open.</param>
    private readonly record struct Piece(ModuleHandle Module, EntityHandle Method, int Open = 0)
    {
        public void Compile()
        {
            try
            {
                var method = Module.ResolveMethodHandle(MetadataTokens.GetToken(Method));
                if (Open > 0)
                {
                    // One code serves all classes.
                    RuntimeHelpers.PrepareMethod(method, [.. Enumerable.Repeat(typeof(object).TypeHandle, Open)]);
                    return;
                }
                // Without a pointer to it the runtime passes over a virtual method that overrides none, as those behind "yield" are.
                method.GetFunctionPointer();
                RuntimeHelpers.PrepareMethod(method);
            }
            catch (SystemException)
            {
                // It has no code of its own, or is for certain types only.
            }
        }
    }
}
