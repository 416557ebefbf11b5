using System.Reflection;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using Xunit;

namespace BrindleCove.Tests.Content.Kit;

public sealed class ClayTests
{
    [Theory]
    [InlineData(typeof(Puppets)), InlineData(typeof(Animals)), InlineData(typeof(Finds)), InlineData(typeof(Furniture)), InlineData(typeof(Machines))]
    public void PaintersFindEverythingInTheListOfTheReadme(Type owner)
    {
        var readme = File.ReadLines(Path.Combine(Packages.ContentFolder, "Kit", "Painting", "README.md"));
        var list = readme.Single(line => line.StartsWith($"- **`{owner.Name}.`**", StringComparison.Ordinal));
        var names = owner.GetProperties(BindingFlags.Static | BindingFlags.Public).Select(one => one.Name);
        Assert.All(names, name => Assert.Matches($@"\b{name}\b", list));
    }
}
