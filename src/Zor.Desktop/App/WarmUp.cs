using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Zor.Desktop;

/// <summary>
/// Has the game's code compiled, and the toolkit's with it, while the player still looks at the title page. Otherwise every page would make
/// him wait for its own part of it when he opens it first.
/// </summary>
static class WarmUp
{
    private const BindingFlags Own =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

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
    ];

    /// <summary>Takes a few seconds of one core, on a thread of its own.</summary>
    public static void Start() => new Thread(Run) { IsBackground = true, Name = "Warm-up" }.Start();

    // The game runs without it as well.
    private static void Run()
    {
        try
        {
            Compile();
        }
        catch (Exception fault)
        {
            Debug.LogWarning(fault);
        }
    }

    private static void Compile()
    {
        // How accounts are written is worked out when the first one is.
        JsonSerializer.SerializeToUtf8Bytes(new UserDataContainer());
        foreach (var part in Parts)
        foreach (var type in part.GetTypes().Where(type => !type.ContainsGenericParameters))
        foreach (var method in type.GetMethods(Own).Concat<MethodBase>(type.GetConstructors(Own)))
        {
            // What delegates and foreign libraries run is not the game's code.
            bool isOurs =
                method.MethodImplementationFlags == MethodImplAttributes.IL && !method.Attributes.HasFlag(MethodAttributes.PinvokeImpl);
            if (!isOurs || method.IsAbstract || method.ContainsGenericParameters || method.IsStatic && method.IsConstructor)
                continue;
            RuntimeHelpers.PrepareMethod(method.MethodHandle);
        }
    }
}
