namespace Zor.Core;

/// <summary>
/// Declares keys that are put together at run time, beside the code that does so: [TextFamily("inj-", "hernia", "groin-strain")],
/// or [TextFamily("ordinal-name-", "1..30")] for numbers. The build then knows that each needs a text.
/// </summary>
[AttributeUsage(AttributeTargets.All, AllowMultiple = true)]
public sealed class TextFamilyAttribute(string start, params string[] ends) : Attribute
{
    public string Start => start;

    public IReadOnlyList<string> Ends => ends;
}
