/*
 * Runs the stage with its user data in a temporary folder and exits with Run's result, or with 2
 * when the arguments can't be read.
 */
using System.Reflection;

using var errors = new LoggedErrors();
Assembly.Load("Shell");
Assembly.Load("Games");

StageOptions options;
try
{
    options = StageOptions.Parse(args);
}
catch (FormatException problem)
{
    Console.Error.WriteLine($"{problem.Message}\n\n{StageOptions.Usage}");
    return 2;
}

var folder = Directory.CreateTempSubdirectory("wide-awake-stage-").FullName;
UserData.Folder = folder;
Services.Desktop = new NoDesktop { Language = options.Language };
try
{
    return new Stage(options, new ShellCatalogue(), errors).Run();
}
finally
{
    // Pending writes must end before their folder is deleted.
    UserData.FinishWriting();
    Directory.Delete(folder, recursive: true);
}
