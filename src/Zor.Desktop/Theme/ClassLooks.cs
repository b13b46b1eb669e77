using System.Collections.Specialized;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Styling;

namespace Zor.Desktop;

/// <summary>
/// The looks that texts and borders have by their classes alone. As plain styles, each look would watch every text and border of the window
/// for its class, which took most of the time and memory of opening a page. Here the look for a set of classes is put together once and
/// given to a control as a whole.
/// </summary>
public static class ClassLooks
{
    /// <summary>
    /// Whether a text stands on the wash of the user's club, where the third text colour is too faint and becomes the second.
    /// </summary>
    public static readonly AttachedProperty<bool> OnWashProperty = AvaloniaProperty.RegisterAttached<Control, bool>(
        "OnWash",
        typeof(ClassLooks),
        inherits: true
    );

    private static readonly Wardrobe Texts = new(typeof(TextBlock), nameof(TextBlock)),
        Borders = new(typeof(Border), $":is({nameof(Border)})");

    static ClassLooks()
    {
        StyledElement.ParentProperty.Changed.AddClassHandler<TextBlock>((text, _) => text.Watch());
        StyledElement.ParentProperty.Changed.AddClassHandler<Border>((border, _) => border.Watch());
        OnWashProperty.Changed.AddClassHandler<TextBlock>((text, _) => text.Dress());
        Border.BackgroundProperty.Changed.AddClassHandler<Border>(
            (border, change) =>
            {
                // Only the user's own colours are brushes that can change.
                if (change.NewValue is SolidColorBrush ground && ground == Paint.ClubWash)
                    border.SetValue(OnWashProperty, true);
                else if (change.OldValue is SolidColorBrush)
                    border.ClearValue(OnWashProperty);
            }
        );
    }

    /// <summary>Takes over the styles that depend on classes only.</summary>
    public static void TakeFrom(Styles theme)
    {
        Texts.TakeFrom(theme);
        Borders.TakeFrom(theme);
    }

    private static void Watch(this Control wearer)
    {
        // A control that moves to another parent is already watched.
        wearer.Classes.CollectionChanged -= wearer.Change;
        wearer.Classes.CollectionChanged += wearer.Change;
        wearer.Dress();
    }

    private static void Change(this Control wearer, object? sender, NotifyCollectionChangedEventArgs e) => wearer.Dress();

    private static void Dress(this Control wearer)
    {
        var look =
            wearer.Classes.Count == 0 ? null
            : wearer is Border ? Borders.Of(wearer.Classes)
            : Texts.Of(wearer.Classes, wearer.GetValue(OnWashProperty));
        if (wearer.Theme != look)
            wearer.Theme = look;
    }

    /// <param name="selector">What stands before the classes in the selectors of such styles.</param>
    private sealed class Wardrobe(Type target, string selector)
    {
        private readonly List<(string[] Classes, IList<SetterBase> Setters)> rules = [];
        private readonly Dictionary<string, ControlTheme?> known = [];

        public void TakeFrom(Styles theme)
        {
            foreach (var style in theme.OfType<Style>().ToList())
            {
                string[] ways = $"{style.Selector}".Split(", ");
                if (!Array.TrueForAll(ways, IsOfClasses))
                    continue;
                rules.AddRange(ways.Select(way => (way[(selector.Length + 1)..].Split('.'), style.Setters)));
                theme.Remove(style);
            }
        }

        public ControlTheme? Of(Classes classes, bool isOnWash = false)
        {
            string key = classes.Count == 1 ? classes[0] : string.Join('.', classes);
            if (isOnWash)
                key += " on wash";
            if (known.TryGetValue(key, out var look))
                return look;
            var setters = new Dictionary<AvaloniaProperty, Setter>();
            foreach (var setter in rules.Where(rule => Array.TrueForAll(rule.Classes, classes.Contains)).SelectMany(rule => rule.Setters))
            {
                if (setter is Setter { Property: { } property } value)
                    setters[property] = value;
            }
            if (isOnWash && setters.TryGetValue(TextBlock.ForegroundProperty, out var colour) && colour.Value == Paint.T3)
                setters[TextBlock.ForegroundProperty] = new Setter(TextBlock.ForegroundProperty, Paint.T2);
            if (setters.Count > 0)
            {
                look = new ControlTheme(target);
                foreach (var setter in setters.Values)
                    look.Add(setter);
            }
            return known[key] = look;
        }

        private bool IsOfClasses(string way) =>
            way.StartsWith(selector + ".", StringComparison.Ordinal) && !way.Contains(' ', StringComparison.Ordinal);
    }
}
