using System.IO.Enumeration;

namespace BrindleCove.Content.Kit;

/// <summary>The files of the npm packages that content/package.json names. The bake paints and plays with them; none is shipped.</summary>
public static class Packages
{
    /// <summary>The folder of this project, from wherever in the repository the program runs.</summary>
    public static string ContentFolder { get; } = FindContentFolder();

    public static string PathOf(string package, string file)
    {
        var path = Path.Combine(ContentFolder, "node_modules", package, file);
        return File.Exists(path)
            ? path
            : throw new FileNotFoundException($"The package {package} has no file '{file}' here. Run 'npm ci' in {ContentFolder}.", path);
    }

    /// <summary>Files with certain endings, in order. What was fetched or built isn't looked at.</summary>
    public static IReadOnlyList<string> OwnFiles(string folder, params string[] endings) =>
    [
        .. new FileSystemEnumerable<string>(folder, static (ref file) => file.ToFullPath(), new() { RecurseSubdirectories = true })
        {
            ShouldIncludePredicate = (ref file) => !file.IsDirectory && endings.Contains(Path.GetExtension(file.FileName).ToString()),
            ShouldRecursePredicate = static (ref folder) => folder.FileName is not ("node_modules" or "bin" or "obj"),
        }.Order(StringComparer.Ordinal),
    ];

    private static string FindContentFolder()
    {
        for (var folder = AppContext.BaseDirectory; folder != null; folder = Path.GetDirectoryName(folder))
            if (File.Exists(Path.Combine(folder, "content", "package.json")))
                return Path.Combine(folder, "content");
        throw new DirectoryNotFoundException($"No folder above {AppContext.BaseDirectory} has 'content/package.json'. Run the bake inside the repository.");
    }
}
