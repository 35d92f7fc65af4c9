using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;
using System.Text;

namespace Forge;

/// <summary>
/// All compiled code of this project that some roots can run, and its fingerprint. Comments, layout, paths and code that is never reached
/// don't count, so nobody has to list what a drawing depends on.
/// </summary>
internal sealed class ReachedCode
{
    private const BindingFlags Declared =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance;

    private static readonly Assembly[] Own = [typeof(ReachedCode).Assembly, typeof(Engine.SheetData).Assembly];
    private static readonly ConcurrentDictionary<MethodBase, (OpCode Code, object Operand)[]> bodies = [];

    // A member is named by its place in this list, because the compiler's names for lambdas change when a neighbour is added.
    private readonly List<MemberInfo> members = [];
    private readonly Dictionary<MemberInfo, int> places = [];
    private readonly StringBuilder text = new();

    /// <param name="roots">Methods, static fields, or types with all their methods.</param>
    public ReachedCode(params IEnumerable<MemberInfo> roots)
    {
        foreach (var root in roots)
        {
            if (root is Type type) MentionWhole(type);
            else Mention(root);
        }
        for (int i = 0; i < members.Count; i++) Describe(members[i]);
    }

    public string Fingerprint => Forge.Fingerprint.Of(text.ToString());

    public bool Contains(MemberInfo member) => places.ContainsKey(member);

    private void Describe(MemberInfo member)
    {
        Write(StableName(member.Name));
        if (member is Type type) Describe(type);
        else if (member is FieldInfo field) Describe(field);
        else Describe((MethodBase)member);
    }

    private void Describe(Type type)
    {
        if (type.BaseType is { } parent) Mention(parent);
        if (type.IsEnum)
            foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Static)) Write($"{field.Name}={field.GetRawConstantValue()}");
        foreach (var method in InOrder(type.GetMethods(Declared).Where(m => m.IsVirtual))) Mention(method);
        if (!type.Attributes.HasFlag(TypeAttributes.BeforeFieldInit) && type.TypeInitializer is { } initializer) Mention(initializer);
    }

    private void Describe(FieldInfo field)
    {
        Mention(field.FieldType);
        if (field.IsStatic && field.DeclaringType!.TypeInitializer is { } initializer) Mention(initializer);
    }

    private void Describe(MethodBase method)
    {
        foreach (var parameter in method.GetParameters()) Mention(parameter.ParameterType);
        foreach (var local in method.GetMethodBody()?.LocalVariables ?? []) Mention(local.LocalType);
        foreach (var (code, operand) in bodies.GetOrAdd(method, m => [.. Instructions.Of(m)]))
        {
            Write(code.Name!);
            if (operand is MemberInfo member) Mention(member);
            else Write((string)operand);
            if (operand is MethodInfo called) FollowSearch(called, method.Module.Assembly);
        }
    }

    /// <summary>Code that finds types by reflection can run whatever it finds.</summary>
    private void FollowSearch(MethodInfo called, Assembly assembly)
    {
        if (called.DeclaringType == typeof(Subclasses) && called.IsGenericMethod)
        {
            foreach (var type in Subclasses.Of(called.GetGenericArguments()[0])) MentionWhole(type);
        }
        else if (called.DeclaringType == typeof(Assembly))
        {
            foreach (var type in assembly.GetTypes().Where(t => !t.FullName!.Contains('<')).OrderBy(t => t.FullName, StringComparer.Ordinal))
                MentionWhole(type);
        }
    }

    private void MentionWhole(Type type)
    {
        Mention(type);
        foreach (var method in InOrder([.. type.GetConstructors(Declared), .. type.GetMethods(Declared)])) Mention(method);
    }

    private void Mention(MemberInfo member)
    {
        if (member is not Type) Mention(member.DeclaringType!);
        Type[] arguments = member switch
        {
            Type { HasElementType: true } array => [array.GetElementType()!],
            Type { IsConstructedGenericType: true } type => type.GenericTypeArguments,
            MethodInfo { IsConstructedGenericMethod: true } method => method.GetGenericArguments(),
            _ => [],
        };
        foreach (var argument in arguments) Mention(argument);

        if (!IsFollowed(member))
        {
            Write(Own.Contains(member.Module.Assembly) ? StableName(member.Name) : $"{member.Name} {member.Module.Assembly.FullName}");
            if (member is MethodBase method)
                foreach (var parameter in method.GetParameters()) Mention(parameter.ParameterType);
            return;
        }
        var definition = member.Module.ResolveMember(member.MetadataToken)!;
        if (places.TryAdd(definition, members.Count)) members.Add(definition);
        Write($"#{places[definition]}");
    }

    private static bool IsFollowed(MemberInfo member) =>
        Own.Contains(member.Module.Assembly) && member.DeclaringType != typeof(Subclasses)
        && member is not (Type { HasElementType: true } or Type { IsGenericParameter: true } or { DeclaringType.IsArray: true });

    private static string StableName(string name) => name.StartsWith('<') ? "generated" : name;

    private static IEnumerable<MethodBase> InOrder(IEnumerable<MethodBase> methods) => methods.OrderBy(m => m.MetadataToken);

    private void Write(string word) => text.Append(word).Append('\0');
}
