namespace Zor.Core;

public static partial class Translation
{
    /// <summary>
    /// Replaces each {name} by its value, one after the other, so that a value can contain a later placeholder. Upper and lower case make
    /// no difference. {name:match|matches} becomes the form that goes with the value.
    /// </summary>
    public static string TemplateReplace(string originalString, IEnumerable<KeyValuePair<string, string>> replacements)
    {
        foreach (var (name, value) in replacements)
            originalString = Fill(originalString, name, value);
        return originalString;
    }

    public static string TemplateReplace(string originalString, params ReadOnlySpan<(string Name, string Value)> replacements)
    {
        foreach (var (name, value) in replacements)
            originalString = Fill(originalString, name, value);
        return originalString;
    }

    /// <summary>
    /// Puts in one value. If it ends in a full stop, as "tys." and "Rydale F.C." do, and the sentence ends there too, only one is written.
    /// </summary>
    private static string Fill(string text, string name, string value)
    {
        string gap = "{" + name + "}";
        text = WordForms.Fill(text, name, value);
        // What is put into a text whose words are kept whole is kept whole, too.
        if (text.Contains(Joint, StringComparison.Ordinal))
            value = KeepWordsWhole(value);
        if (WordForms.Plain(value).EndsWith('.'))
            text = text.Replace(gap + ".", value, StringComparison.OrdinalIgnoreCase);
        return text.Replace(gap, value, StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>The same for texts that are filled many times a second; names must match exactly.</summary>
    public static string BuilderTemplateReplace(string originalString, IEnumerable<KeyValuePair<string, string>> replacements)
    {
        foreach (var (name, value) in replacements)
            originalString = WordForms.Fill(originalString, name, value);
        StringBuilderHelper.StartMultiFrameBuilder(originalString, originalString);
        foreach (var (name, value) in replacements)
            StringBuilderHelper.ReplaceMultiFrameBuilder(originalString, "{" + name + "}", value);
        return StringBuilderHelper.FinishMultiFrameBuilder(originalString);
    }

    /// <summary>The text of a key with its placeholders filled.</summary>
    public static string GetText(TextKey key, params ReadOnlySpan<(string Name, string Value)> replacements) =>
        TemplateReplace(GetText(key), replacements);
}
