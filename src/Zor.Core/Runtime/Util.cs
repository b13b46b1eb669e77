using System.Globalization;
using System.Runtime.CompilerServices;

namespace Zor.Core;

/// <summary>Small things that have no better place.</summary>
public static class Util
{
    /// <summary>Whole numbers in groups of digits.</summary>
    public static string NumberFormatter(float number) => number.ToString("n0", AppState.Culture);

    /// <summary>A new list with the highest rating first; surnames part equal ones.</summary>
    public static List<int> SortListDescending(List<int> listOfIDs, Func<int, int> rating, Func<int, string> surname) =>
        Sorted(listOfIDs, (a, b) => rating(b).CompareTo(rating(a)), surname);

    /// <summary>A new list with the lowest rating first; surnames part equal ones.</summary>
    public static List<int> SortListAscending(List<int> listOfIDs, Func<int, int> rating, Func<int, string> surname) =>
        Sorted(listOfIDs, (a, b) => rating(a).CompareTo(rating(b)), surname);

    /// <summary>The name of the member that calls it.</summary>
    public static string GetCaller([CallerMemberName] string caller = "") => caller;

    public static void ForceGarbageCollection()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
    }

    /// <summary>Surnames compare the same in every language, or a career would change with it.</summary>
    public static int CompareSurnames(string a, string b) => string.Compare(a, b, CultureInfo.InvariantCulture, CompareOptions.None);

    private static List<int> Sorted(List<int> ids, Comparison<int> byRating, Func<int, string> surname)
    {
        var sorted = new List<int>(ids);
        sorted.StableSort((a, b) => byRating(a, b) is not 0 and var order ? order : CompareSurnames(surname(a), surname(b)));
        return sorted;
    }
}
