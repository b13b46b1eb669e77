using System.Globalization;
using System.Runtime.CompilerServices;

namespace Zor.Core;

/// <summary>Small things that have no better place.</summary>
public static class Util
{
    /// <summary>Surnames compare the same in every language, or a career would change with it.</summary>
    public static int CompareSurnames(string a, string b) => string.Compare(a, b, CultureInfo.InvariantCulture, CompareOptions.None);
}
