using BrindleCove.Engine;
using BrindleCove.Game;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Authors may put every component into a scene: as it comes, it must survive being stored and read.</summary>
public sealed class SceneComponentTests
{
    [Fact]
    public void EveryComponentCanLieInAScene()
    {
        BakedContent.AllowClasses();
        var faults = new List<string>();
        var types = new[] { typeof(Component), typeof(BakedContent) }.SelectMany(type => type.Assembly.GetTypes())
            .Where(type => type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && !type.IsGenericType)
            .ToList();
        foreach (var type in types)
        {
            try
            {
                var item = new SceneObject("it");
                item.Add((Component)Activator.CreateInstance(type)!);
                var read = SceneReader.Read(SceneWriter.Write([item])).Prototype;
                Assert.Equal(type, read[0].Components[0].GetType());
            }
            catch (Exception error)
            {
                faults.Add($"{type.Name}: {error.GetType().Name} {error.Message}");
            }
        }
        Assert.True(faults.Count == 0, string.Join("\n", faults));
        Assert.Contains(typeof(Sprite), types);
    }
}
