using BrindleCove.Content.Baking;
using BrindleCove.Content.Study;
using BrindleCove.Engine;
using BrindleCove.Content.Kit;

namespace BrindleCove.Bench;

/// <summary>How long a level of 50 full pictures bakes, from nothing and unchanged, and a close-up on a stage of clay that goes on far beyond it.</summary>
internal static class BakeFigures
{
    private sealed class FiftyRooms : SceneDesign
    {
        public override string Name => "Bench/FiftyRooms";

        protected override void Build()
        {
            for (var i = 0; i < 50; i++)
            {
                var room = StudyPaintings.Background;
                Root($"room {i}").Add<Sprite>().Picture = Use(new Painting($"room-{i}", room.Width, room.Height, room.Render));
            }
        }
    }

    private sealed class WideYard() : SmallSet(Mood.Lamplight, centimetre: 13, above: 48, far: 800)
    {
        protected override void Build(Set set)
        {
            set.Reach = 14;
            set.Stones(Material.Oak, 0, 0, 0, 420, 420);
            set.Put(Finds.Snail, 0, 0, 0);
        }
    }

    public static IEnumerable<Figure> Measure()
    {
        yield return new("painting a snail in a wide yard", Figure.Fastest(3, () => new WideYard().Background("snail").Render().Dispose()), 1500, "ms");
        var folder = Directory.CreateTempSubdirectory("brindle-cove-bench").FullName;
        try
        {
            yield return new("baking a level of 50 pictures from nothing", Bake(folder), 15, "s");
            yield return new("baking it again, unchanged", Bake(folder), 1, "s");
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static double Bake(string folder) => Figure.Milliseconds(() =>
        new Baker(folder).Bake(() => new ScenePlanner([new FiftyRooms()]).Plan(["Bench/FiftyRooms"]))) / 1000;
}
