using System.Globalization;
using System.Runtime.CompilerServices;

namespace Zor.Core;

/// <summary>Small things that have no better place.</summary>
public static class Util
{
    /// <summary>Whole numbers in groups of digits.</summary>
    public static string NumberFormatter(float number) => number.ToString("n0", AppState.Culture);

    /// <summary>The name of the member that calls it.</summary>
    public static string GetCaller([CallerMemberName] string caller = "") => caller;

    public static void ForceGarbageCollection()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
    }

    /// <summary>Surnames compare the same in every language, or a career would change with it.</summary>
    public static int CompareSurnames(string a, string b) => string.Compare(a, b, CultureInfo.InvariantCulture, CompareOptions.None);
}
