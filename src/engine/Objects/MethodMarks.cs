using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Engine;

/// <summary>Finds an assembly's marked methods in its tables: to look at every type instead would load them all.</summary>
public static class MethodMarks
{
    /// <summary>The static methods that carry the attribute.</summary>
    public static unsafe List<MethodInfo> Find(Assembly assembly, Type attribute)
    {
        var found = new List<MethodInfo>();
        if (!assembly.TryGetRawMetadata(out var tables, out var length)) return found;
        var metadata = new MetadataReader(tables, length);
        var constructors = ConstructorsOf(attribute.Name, metadata);
        foreach (var handle in metadata.CustomAttributes)
        {
            var mark = metadata.GetCustomAttribute(handle);
            if (mark.Parent.Kind != HandleKind.MethodDefinition || !constructors.Contains(mark.Constructor)) continue;
            var method = assembly.ManifestModule.ResolveMethod(MetadataTokens.GetToken(mark.Parent));
            if (method is MethodInfo { IsStatic: true } marked && marked.IsDefined(attribute)) found.Add(marked);
        }

        return found;
    }

    /// <summary>The constructors of every type of that name, whether it stands in the assembly or in another.</summary>
    private static HashSet<EntityHandle> ConstructorsOf(string name, MetadataReader metadata)
    {
        var constructors = new HashSet<EntityHandle>();
        foreach (var handle in metadata.MemberReferences)
        {
            var parent = metadata.GetMemberReference(handle).Parent;
            if (parent.Kind != HandleKind.TypeReference) continue;
            var type = metadata.GetTypeReference((TypeReferenceHandle)parent);
            if (metadata.StringComparer.Equals(type.Name, name)) constructors.Add(handle);
        }

        foreach (var handle in metadata.TypeDefinitions)
        {
            var type = metadata.GetTypeDefinition(handle);
            if (!metadata.StringComparer.Equals(type.Name, name)) continue;
            foreach (var method in type.GetMethods()) constructors.Add(method);
        }

        return constructors;
    }
}
