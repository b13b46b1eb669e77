/*
 * Tests each message template by itself and against the rest of the table, then gathers the text
 * keys of its titles, texts and buttons to look them up.
 */
namespace Zor.World;

/// <summary>Every template belongs to a message, no message has two, and all texts exist.</summary>
public sealed class MessageTemplateRule() : TuningRule<MessageTemplateList>("MessageTemplate")
{
    protected override void Test(MessageTemplateList table)
    {
        foreach (var template in table.Templates)
        {
            // The count includes the template itself, hence 1; twins are both reported.
            Expect(
                Enum.IsDefined(typeof(MessageID), template.TemplateID)
                    && table.Templates.Count(other => other.TemplateID == template.TemplateID) == 1,
                template.TemplateID,
                $"is no message, or there twice"
            );
            var keys = template
                .TitleStrings.Concat(template.TextStrings)
                .SelectMany(wording => wording.value)
                .Concat(template.ButtonTypes.Select(button => button.TextKey))
                .ToList();
            // Empty keys and those that begin with a brace pass without a lookup. The length must
            // be tested first, since key[0] throws on an empty string.
            Expect(
                template is { TitleStrings.Count: > 0, TextStrings.Count: > 0 }
                    && keys.TrueForAll(key => key.Length == 0 || key[0] == '{' || Translation.Has(key)),
                template.TemplateID,
                $"lacks words"
            );
        }
    }
}
