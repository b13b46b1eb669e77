using System.Runtime.CompilerServices;

namespace Zor.Core.Tests;

/// <summary>Starts every test program as the game starts: in the game's language, whatever the machine speaks.</summary>
internal static class GameCulture
{
    [ModuleInitializer]
    internal static void Apply() => Cultures.Apply("en_EN");
}
