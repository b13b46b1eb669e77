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
/// Compiles the code of the game and of the toolkit while the player still looks at the title page. Otherwise each page would keep him
/// waiting for its own part when he first opens it.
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

    /// <summary>
    /// Milliseconds: the longest that the compiler pauses after a press, and the time between two looks whether it may go on.
    /// </summary>
    private const int Answer = 500,
        Look = 10;

    private static long stillUntil;

    /// <summary>Null where this start neither reads nor writes a list.</summary>
    private static StartList? list;

    /// <summary>
    /// Compiles what the last start needed on another core, ahead of the main thread, which is on its way to the title page. Must only be
    /// called once the game has claimed its data folder.
    /// </summary>
    public static void Hurry()
    {
        var last = new StartList(DataFolder.PathOf(UserData.StartProfile));
        if (!last.Take())
            return;
        list = last;
        ProfileOptimization.SetProfileRoot(DataFolder.Root);
        ProfileOptimization.StartProfile(UserData.StartProfile);
    }

    /// <summary>
    /// Prepares the dialog that new players open first, and compiles the rest after that. At the same time, the window would wait for the
    /// compiler.
    /// </summary>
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

    /// <summary>
    /// Pauses the compiler until the answer to a press is on the screen. Otherwise a player who presses one thing after the other would
    /// wait for it each time.
    /// </summary>
    private static void KeepStill(object? sender, RoutedEventArgs e)
    {
        Volatile.Write(ref stillUntil, Environment.TickCount64 + Answer);
        Dispatcher.UIThread.Post(() => Volatile.Write(ref stillUntil, 0), DispatcherPriority.ContextIdle);
    }

    /// <summary>Takes six seconds of a core, shared among threads that leave half of the machine to the window.</summary>
    private static void CompileAll()
    {
        // This ends the runtime's list and writes it to its file.
        ProfileOptimization.StartProfile(null);
        list?.Keep();
        // Sounds are calculated when they are first heard. These two would be needed at the first press.
        _ = Core.Background.Run(() => _ = (Clips.ButtonOnclick, Clips.ModalShow));
        // Most players continue their career first, so loading it is prepared before the rest.
        Save.PrepareLoading();
        foreach (var share in Shares(Math.Max(1, Environment.ProcessorCount / 2)))
            new Thread(() => Compile(share)) { IsBackground = true, Name = "Warm-up" }.Start();
        // The serializer works out how to write an account when it writes the first one.
        _ = Core.Background.Run(() => JsonSerializer.SerializeToUtf8Bytes(new UserDataContainer()));
    }

    /// <summary>
    /// Much of what the first dialog waits for is code without a name, which can't be compiled by name. So the parts of the dialog that
    /// every new player sees first are laid out once out of sight, one at a time between his presses.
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

    /// <summary>Compiles at once, for a program that has nothing else to do meanwhile.</summary>
    public static void CompileNow(params Assembly[] parts) => Compile(parts.SelectMany(PiecesOf).GetEnumerator());

    private static IList<IEnumerator<Piece>> Shares(int number) =>
        Partitioner.Create(Parts.SelectMany(PiecesOf), EnumerablePartitionerOptions.NoBuffering).GetPartitions(number);

    // If this fails, the game runs all the same and compiles its code when needed.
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

    /// <summary>
    /// The methods of an assembly. They are read from the tables of its file: the runtime's objects for sixty thousand methods would stay
    /// in memory.
    /// </summary>
    private static IEnumerable<Piece> PiecesOf(Assembly part)
    {
        var tables = TablesOf(part);
        var module = part.ManifestModule.ModuleHandle;
        foreach (var type in tables.TypeDefinitions.Select(tables.GetTypeDefinition))
        foreach (var handle in type.GetMethods())
        {
            var method = tables.GetMethodDefinition(handle);
            // Skips methods without code of their own, such as those of delegates and foreign libraries.
            if (method.RelativeVirtualAddress != 0 && method.ImplAttributes == MethodImplAttributes.IL)
                yield return new(module, handle, type.GetGenericParameters().Count + method.GetGenericParameters().Count);
        }
        // Lists and queries are compiled anew for each kind of value that they hold. These uses are only collected from the game's own
        // assemblies.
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
    /// <param name="Open">How many type parameters the method and its type have.</param>
    private readonly record struct Piece(ModuleHandle Module, EntityHandle Method, int Open = 0)
    {
        public void Compile()
        {
            try
            {
                var method = Module.ResolveMethodHandle(MetadataTokens.GetToken(Method));
                if (Open > 0)
                {
                    // All classes share the same code, so "object" can stand for any of them.
                    RuntimeHelpers.PrepareMethod(method, [.. Enumerable.Repeat(typeof(object).TypeHandle, Open)]);
                    return;
                }
                // The runtime passes over a virtual method that overrides none, such as those behind "yield", unless a pointer to it is
                // asked for.
                method.GetFunctionPointer();
                RuntimeHelpers.PrepareMethod(method);
            }
            catch (SystemException)
            {
                // The method has no code of its own, or only works for certain types.
            }
        }
    }
}
