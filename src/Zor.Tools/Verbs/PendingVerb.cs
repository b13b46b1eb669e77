/*
 * Searches the program's own assemblies by reflection for types that carry PendingAttribute and
 * prints each with the text of its attribute, then their number. Execute succeeds however many
 * there are, as the list is information and no check.
 */
using System.Reflection;
using Spectre.Console.Cli;
using Zor.Core;

namespace Zor.Tools;

/// <summary>Lists the stand-ins for what is not built yet.</summary>
public sealed class PendingVerb : Command<VerbOptions>
{
    public override int Execute(CommandContext context, VerbOptions options, CancellationToken cancellation)
    {
        // The list is kept because it is both printed and counted; the query would otherwise load
        // and search the assemblies again.
        var standIns = Find().ToList();
        foreach (var (type, missing) in standIns)
            Console.WriteLine($"{type.FullName}: {missing}");
        Console.WriteLine(standIns.Count == 1 ? "1 stand-in" : $"{standIns.Count} stand-ins");
        return ExitCodes.Success;
    }

    /// <summary>Every stand-in of the game's own assemblies, by name.</summary>
    public static IEnumerable<(Type Type, string Missing)> Find() =>
        from assembly in Assemblies()
        from type in assembly.GetTypes()
        let pending = type.GetCustomAttribute<PendingAttribute>()
        where pending != null
        orderby type.FullName
        select (type, pending.Missing);

    /// <summary>
    /// Goes by the files beside the program, since the runtime knows only assemblies that have been
    /// loaded so far. The file name without .dll serves as the assembly's name, and names ending in
    /// .Tests are left out.
    /// </summary>
    private static IEnumerable<Assembly> Assemblies() =>
        Directory
            .EnumerateFiles(AppContext.BaseDirectory, "Zor.*.dll")
            .Select(file => Path.GetFileNameWithoutExtension(file))
            .Where(name => !name.EndsWith(".Tests", StringComparison.Ordinal))
            .Select(Assembly.Load);
}
