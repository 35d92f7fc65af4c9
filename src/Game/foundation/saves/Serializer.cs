using System.Text;

/// <summary>Keeps single records among the preferences.</summary>
public static class Serializer
{
    public static void SaveToKey<T>(T data, string key) where T : class =>
        Preferences.SetText(key, Convert.ToBase64String(Encoding.UTF8.GetBytes(SaveJson.Write(data))));

    /// <summary>Returns null when the key is missing or holds another kind of record.</summary>
    public static T? LoadFromKey<T>(string key) where T : class
    {
        if (Preferences.GetText(key) == "") return null;
        try
        {
            var text = Encoding.UTF8.GetString(Convert.FromBase64String(Preferences.GetText(key)));
            return SaveJson.Read<T>(text, out var faults) is { } record && faults.Count == 0 ? record : null;
        }
        catch (FormatException fault)
        {
            Log.Info(fault.Message);
            return null;
        }
    }
}
