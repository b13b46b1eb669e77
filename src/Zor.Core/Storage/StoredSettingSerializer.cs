using System.Text.Json;

namespace Zor.Core;

/// <summary>Keeps a whole object in one stored setting.</summary>
public static class StoredSettingSerializer
{
    private static readonly JsonSerializerOptions Options = new() { IncludeFields = true };

    public static void Save(string prefKey, object? serializableObject) =>
        Settings.SetString(prefKey, JsonSerializer.Serialize(serializableObject, Options));

    /// <summary>The stored object; the default value if there is none or it cannot be read.</summary>
    public static T? Load<T>(string prefKey)
    {
        if (!Settings.HasKey(prefKey))
            return default;
        try
        {
            return JsonSerializer.Deserialize<T>(Settings.GetString(prefKey), Options);
        }
        catch (JsonException exception)
        {
            Debug.LogError($"The stored setting {prefKey} is no {typeof(T).Name}: {exception.Message}");
            return default;
        }
    }
}
