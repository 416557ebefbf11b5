using BrindleCove.Content.Baking;
using BrindleCove.Content.Study;
using BrindleCove.Engine;
using BrindleCove.Content.Kit;

namespace BrindleCove.Bench;

/// <summary>How long a level of 50 full pictures bakes, from nothing and unchanged.</summary>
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

    public static IEnumerable<Figure> Measure()
    {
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
