using System.Globalization;
using System.Runtime.CompilerServices;

namespace Zor.Core;

/// <summary>Methods that belong nowhere else.</summary>
public static class Util
{
    /// <summary>
    /// Compares surnames in the same way in every language. Otherwise a career would go on differently after a change of language.
    /// </summary>
    public static int CompareSurnames(string a, string b) => string.Compare(a, b, CultureInfo.InvariantCulture, CompareOptions.None);
}
