namespace Zor.Desktop;

/// <summary>What the start command asks for.</summary>
/// <param name="Data">Folder for everything that the game writes.</param>
/// <param name="Dev">Opens the gallery and the developers' tools, which nobody else can reach.</param>
/// <param name="NoGl">Goes without 3D.</param>
public sealed record StartOptions(string? Data, bool Dev, bool NoGl)
{
    public const string Usage = "Zor.Desktop [--data DIR] [--no-gl] [--dev]";

    /// <summary>Null for a command that the game does not know.</summary>
    public static StartOptions? Parse(string[] args)
    {
        var options = new StartOptions(null, false, false);
        for (int i = 0; i < args.Length; i++)
        {
            switch (args[i])
            {
                case "--data" when i + 1 < args.Length && args[i + 1] != "":
                    options = options with { Data = args[++i] };
                    break;
                case "--dev":
                    options = options with { Dev = true };
                    break;
                case "--no-gl":
                    options = options with { NoGl = true };
                    break;
                default:
                    return null;
            }
        }
        return options;
    }
}
