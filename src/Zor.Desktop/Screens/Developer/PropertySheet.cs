using System.Globalization;
using System.Reflection;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The public fields of an object or of a class of tuning values, each with a box that changes it at once.</summary>
public static class PropertySheet
{
    /// <param name="type">The class whose fields are listed.</param>
    /// <param name="owner">Null for fields that belong to the class.</param>
    /// <param name="changed">Called after each change.</param>
    public static ScrollViewer Of(Type type, object? owner, Action changed)
    {
        var rows = FieldsOf(type, owner).Select(field => (Control)Row(field, owner, changed)).ToArray();
        return new ScrollViewer { Content = Pose.Column(6, rows) };
    }

    /// <summary>In the order in which they are declared.</summary>
    public static IEnumerable<FieldInfo> FieldsOf(Type type, object? owner) =>
        type.GetFields(BindingFlags.Public | (owner == null ? BindingFlags.Static : BindingFlags.Instance))
            .Where(field => !field.IsLiteral && !field.IsInitOnly && DebugDataController.IsFieldEditableType(field.GetValue(owner)));

    private static StackPanel Row(FieldInfo field, object? owner, Action changed)
    {
        object before = field.GetValue(owner)!;
        var value = new TextBox { Text = Text(before), Width = 160 };
        value.LostFocus += (_, _) => Take();
        value.KeyDown += (_, e) =>
        {
            if (e.Key == Avalonia.Input.Key.Enter)
                Take();
        };
        var name = Pose.Text($"{field.Name} ({before.GetType().Name}, was {Text(before)})", "t2");
        name.VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center;
        return Pose.Row(16, value, name);

        void Take()
        {
            object now = field.GetValue(owner)!;
            if (value.Text == Text(now) || DebugDataController.ParseValue(value.Text, now) is not { } typed)
                return;
            field.SetValue(owner, typed);
            changed();
        }
    }

    private static string Text(object value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
}
