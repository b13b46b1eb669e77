using System.Globalization;

namespace Zor.Desktop;

/// <summary>What the start command asks for.</summary>
/// <param name="Data">Folder for everything that the game writes.</param>
/// <param name="Dev">Opens the gallery and the developers' tools, which nobody else can reach.</param>
/// <param name="NoGl">Runs without the graphics card, and so without 3D.</param>
/// <param name="Page">The page of the gallery to begin with.</param>
/// <param name="Career">A career that is played up to a given date before its calendar is shown.</param>
/// <param name="Club">The user's club in that career, by name or id; empty for the first of the country.</param>
public sealed record StartOptions(
    string? Data = null,
    bool Dev = false,
    bool NoGl = false,
    string? Page = null,
    CareerPlan? Career = null,
    string Club = ""
)
{
    public const string Usage =
        "Pitchvane [--data DIR] [--no-gl] [--dev [--page NAME] [--country CODE] [--club NAME] [--seed N] [--to 2023-12-31]]";

    private CareerPlan PlanOrUsual => Career ?? new CareerPlan("ENG", 0, 7, "2023-12-31");

    /// <summary>Null for a command that the game does not know.</summary>
    public static StartOptions? Parse(string[] args)
    {
        var options = new StartOptions();
        for (int i = 0; i < args.Length; i++)
        {
            switch (args[i])
            {
                case "--data" when i + 1 < args.Length && args[i + 1] != "":
                    options = options with { Data = args[++i] };
                    break;
                case "--page"
                    when i + 1 < args.Length
                        && GalleryPages.All.FirstOrDefault(page => page.Name.Equals(args[i + 1], StringComparison.OrdinalIgnoreCase))
                            is { } page:
                    options = options with { Page = page.Name };
                    i++;
                    break;
                case "--country" when i + 1 < args.Length:
                    options = options with { Career = options.PlanOrUsual with { Country = args[++i] } };
                    break;
                case "--club" when i + 1 < args.Length:
                    options = options with { Career = options.PlanOrUsual, Club = args[++i] };
                    break;
                case "--seed" when i + 1 < args.Length && int.TryParse(args[i + 1], CultureInfo.InvariantCulture, out int seed):
                    options = options with { Career = options.PlanOrUsual with { Seed = seed } };
                    i++;
                    break;
                case "--to" when i + 1 < args.Length:
                    options = options with { Career = options.PlanOrUsual with { To = args[++i] } };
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
        return options is { Page: null, Career: null } || options.Dev ? options : null;
    }
}
