using System.Runtime.CompilerServices;

/// <summary>Keeps the tests out of the data of whoever runs them.</summary>
internal static class OwnUserData
{
    [ModuleInitializer]
    internal static void Begin()
    {
        var folder = Directory.CreateTempSubdirectory("wide-awake-tests-").FullName;
        UserData.Folder = folder;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, recursive: true);
    }
}
