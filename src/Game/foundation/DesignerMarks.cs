// For tools of designers; nothing here uses them.

/// <summary>A number that is edited as the flags of an enumeration.</summary>
[AttributeUsage(AttributeTargets.Field)]
[Established]
public sealed class BitMaskAttribute(Type aType) : Attribute
{
    public readonly Type propType = aType;
}

/// <summary>An enumeration that is edited as flags, perhaps under a name of its own.</summary>
[AttributeUsage(AttributeTargets.Field)]
[Established]
public sealed class EnumMaskAttribute(string name = "") : Attribute
{
    public readonly string enumName = name;
}

/// <summary>The ends between which a <see cref="RangedFloat"/> is edited.</summary>
[AttributeUsage(AttributeTargets.Field)]
[Established]
public sealed class MinMaxRangeAttribute(float min, float max) : Attribute
{
    public readonly float Min = min, Max = max;
}

/// <summary>A designer's note on an object.</summary>
[Established]
public sealed class SceneObjectComment : Component
{
    public string comment = "Type in your comment here.";
}

/// <summary>Marks an object whose component a tool is to exchange.</summary>
[Established]
public sealed class CustomChangeScriptUtility : Component
{
    public static int counter;
    public bool click;
}

/// <summary>Marks an object that a tool is to replace.</summary>
[Established]
public sealed class ReplaceHelper : Component;

/// <summary>A draft of a text, before it has an id.</summary>
[Established]
public sealed class Txt
{
    public string rus = "", eng = "";
}
