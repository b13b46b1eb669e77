using Avalonia.Markup.Xaml;

namespace Zor.Desktop;

/// <summary>A text in a layout by its key: Text="{ui:T cancel}".</summary>
public class TExtension(string key) : MarkupExtension
{
    public string Key { get; } = key;

    public override object ProvideValue(IServiceProvider serviceProvider) => Translation.GetText(TextKey.Unchecked(Key));
}
